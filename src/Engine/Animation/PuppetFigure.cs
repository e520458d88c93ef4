using System.Globalization;
using System.Xml.Linq;

namespace Duskfable.Engine.Animation;

/// <summary>
/// A puppet as it is drawn: one file art/figures/NAME.svg whose nested groups are limbs. A group's data-limb names the limb that turns it,
/// data-pivot is its joint, data-touch lists the points that may meet the ground; display="none" hides it until a pose shows it.
/// </summary>
internal sealed class PuppetFigure
{
    public const string Svg = "http://www.w3.org/2000/svg";
    /// <summary>Drawing units in a world unit.</summary>
    public const float Detail = 200;
    public const float HeroHeight = 460;
    private const float HeroHips = 220;
    /// <summary>As many limbs as a set of bits can tell apart.</summary>
    private const int MostLimbs = 64;

    /// <summary>
    /// A picture that is stretched further than this looks blurred; the largest size has eight times the usual pixels each way.
    /// </summary>
    private const float Blurred = 1.25f;
    private const int Finest = 3;

    private static readonly Dictionary<string, PuppetFigure?> Figures = [];

    private readonly List<string> _limbs = [];
    private readonly List<PuppetJoint> _joints = [];
    private readonly List<PuppetLayer> _layers = [];
    private readonly Dictionary<string, PuppetClip?> _clips = [];
    /// <summary>The layers as they are usually painted, then with twice as many pixels each way, and so on.</summary>
    private readonly List<List<PuppetLayer>> _sizes = [];
    private readonly Vector2[]?[] _outlines;
    private readonly XElement? _definitions;

    private PuppetFigure(string name, XElement drawing)
    {
        Name = name;
        if (Numbers((string?)drawing.Attribute("viewBox") ?? "") is not [var x, var y, var width, var height])
            throw new FormatException("it has no viewBox");
        Min = new Vector2(x, y);
        Max = new Vector2(x + width, y + height);
        _definitions = drawing.Element(XName.Get("defs", Svg));
        foreach (var group in drawing.Elements(XName.Get("g", Svg)))
            Read(group, -1);
        if (_joints.Count == 0)
            throw new FormatException("no group has a data-limb");
        if (_limbs.Count > MostLimbs)
            throw new FormatException($"{_limbs.Count} limbs are more than {MostLimbs}");
        _outlines = new Vector2[_joints.Count][];
    }

    public string Name { get; }
    /// <summary>The frame of the drawing, which the figure hardly leaves in any pose.</summary>
    public Vector2 Min { get; }
    public Vector2 Max { get; }
    /// <summary>The corners of what is painted of it at rest; its frame while nothing is.</summary>
    public (Vector2 Min, Vector2 Max) AtRest
    {
        get
        {
            var painted = _layers.FindAll(layer => !layer.IsGlow && IsShown(layer.Joint) && layer.Page is not null);
            return painted.Count == 0 ? (Min, Max) : (painted.Select(layer => layer.Min).Aggregate(Vector2.Min), painted.Select(layer => layer.Max).Aggregate(Vector2.Max));
        }
    }
    /// <summary>How large its steps are beside the hero's: by the height of its hips.</summary>
    public float Size => -_joints[0].Pivot.Y / HeroHips;
    public IReadOnlyList<string> Limbs => _limbs;
    /// <summary>Parents come before what hangs on them.</summary>
    public List<PuppetJoint> Joints => _joints;
    /// <summary>The limbs that are seen when no pose says otherwise, a bit each.</summary>
    public ulong Shown { get; private set; }

    /// <summary>The figure of this name, or null with an error line.</summary>
    public static PuppetFigure? Find(string name)
    {
        if (Figures.TryGetValue(name, out var figure))
        {
            figure?._layers.ForEach(Atlas.Ask);
            return figure;
        }
        var file = Path.Combine(Pictures.Folder, "figures", name + ".svg");
        try
        {
            figure = new PuppetFigure(name, XElement.Load(file));
            figure._sizes.Add(figure._layers);
            figure._layers.ForEach(Atlas.Ask);
        }
        catch (Exception problem) when (problem is IOException or FormatException or System.Xml.XmlException)
        {
            Log.Error($"The puppet {name} can't be read from {file}: {problem.Message}");
        }
        return Figures[name] = figure;
    }

    /// <summary>Reads and paints the figure of this name, if there is a name, before it is needed.</summary>
    public static string Prepare(string name)
    {
        if (name.Length > 0)
            Find(name);
        return name;
    }

    /// <summary>Gives a component the body of the figure that it names: the one it has, or a new one.</summary>
    public static PuppetBody? Dress(ref PuppetBody? body, string name, long number)
    {
        if (body?.Drawing.Name != name)
            body = name.Length > 0 && Find(name) is { } figure ? new PuppetBody(figure, number) : null;
        return body;
    }

    /// <summary>The layers from far to near, painted finely enough to show a drawing unit with so many pixels.</summary>
    public List<PuppetLayer> LayersFor(float pixels)
    {
        var stretch = pixels * Pictures.WorldHeight * Detail / Display.Size.Y;
        var size = 0;
        for (; stretch > Blurred && size < Finest; stretch /= 2)
            size++;
        if (size > 0)
            Refine(size);
        while (size > 0 && (size >= _sizes.Count || !_sizes[size][0].IsLaid))
            size--;
        return _sizes[size];
    }

    /// <summary>The limb's number, or -1 when the figure has none of this name.</summary>
    public int Limb(string name) => _limbs.IndexOf(name);

    /// <summary>Where the limb turns when the figure stands at rest.</summary>
    public Vector2 PivotOf(string name)
    {
        var limb = Limb(name);
        foreach (var joint in _joints)
        {
            if (joint.Limb == limb)
                return joint.Pivot;
        }
        return Vector2.Zero;
    }

    /// <summary>A clip of the figure's body plan, fitted to its limbs; null when there is none.</summary>
    public PuppetClip? Clip(string name)
    {
        if (!_clips.TryGetValue(name, out var clip))
            _clips[name] = clip = PuppetPlan.Of(Name).Clip(this, name);
        return clip;
    }

    /// <summary>The points of a joint's drawing that lie farthest out, with none for the glow around it.</summary>
    public Vector2[] OutlineOf(int joint) =>
        _outlines[joint] ??= [.. _layers.Where(layer => layer.Joint == joint && !layer.IsGlow).SelectMany(layer => layer.Outline())];

    /// <summary>The same of a limb at rest with all that hangs on it; these are the corners of one outline.</summary>
    public Vector2[] OutlineOf(string name)
    {
        var limb = Limb(name);
        return [.. PuppetLayer.Farthest([.. Enumerable.Range(0, _joints.Count).Where(joint => HangsOn(joint, limb)).SelectMany(OutlineOf)]).Distinct()];
    }

    private bool HangsOn(int joint, int limb) => joint >= 0 && (_joints[joint].Limb == limb || HangsOn(_joints[joint].Parent, limb));

    private bool IsShown(int joint) => joint < 0 || (Shown >> _joints[joint].Limb & 1) != 0 && IsShown(_joints[joint].Parent);

    /// <summary>Has it painted as finely, one size after the other. All limbs come together, also those that no pose has shown yet.</summary>
    private void Refine(int size)
    {
        if (size >= _sizes.Count)
            _sizes.Add([.. _sizes[^1].Select(static layer => layer.Finer())]);
        var layers = _sizes[Math.Min(size, _sizes.Count - 1)];
        if (layers[0].LastScene < Atlas.Scene)
            layers.ForEach(Atlas.Refine);
    }

    private void Read(XElement group, int parent)
    {
        var joint = parent;
        if ((string?)group.Attribute("data-limb") is { } limb)
        {
            joint = _joints.Count;
            _joints.Add(new PuppetJoint
            {
                Limb = LimbOf(limb, shown: (string?)group.Attribute("display") != "none"),
                Parent = parent,
                Pivot = Points(group, "data-pivot") is [var pivot] ? pivot : throw new FormatException($"{limb} has no data-pivot"),
                Touches = Points(group, "data-touch"),
            });
        }

        var shapes = new List<XElement>();
        var glow = false;
        foreach (var part in group.Elements())
        {
            var isGroup = part.Name.LocalName == "g";
            if (isGroup || IsGlow(part) != glow)
                CloseLayer();
            if (isGroup)
            {
                Read(part, joint);
                continue;
            }
            glow = IsGlow(part);
            shapes.Add(part);
        }
        CloseLayer();

        void CloseLayer()
        {
            if (shapes.Count == 0)
                return;
            if (joint < 0)
                throw new FormatException("shapes outside of all limbs");
            _layers.Add(new PuppetLayer(Name, joint, glow, _definitions, [.. shapes]));
            shapes.Clear();
        }
    }

    private int LimbOf(string name, bool shown)
    {
        var limb = _limbs.IndexOf(name);
        if (limb < 0)
        {
            limb = _limbs.Count;
            _limbs.Add(name);
        }
        if (shown)
            Shown |= 1UL << limb;
        return limb;
    }

    private static bool IsGlow(XElement shape) => ((string?)shape.Attribute("fill"))?.Contains("-glow", StringComparison.Ordinal) == true;

    private static Vector2[] Points(XElement group, string attribute)
    {
        var numbers = Numbers((string?)group.Attribute(attribute) ?? "");
        if (numbers.Length % 2 != 0)
            throw new FormatException($"{attribute} wants pairs x,y");
        var points = new Vector2[numbers.Length / 2];
        for (var i = 0; i < points.Length; i++)
            points[i] = new Vector2(numbers[2 * i], numbers[2 * i + 1]);
        return points;
    }

    private static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(number => float.Parse(number, CultureInfo.InvariantCulture))];
}
