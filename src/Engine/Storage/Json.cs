using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;

namespace Duskfable.Engine.Storage;

/// <summary>
/// Plain records as text: public fields in their order, enums as numbers, missing keys keep defaults, unknown ones are ignored but by
/// <see cref="ReadExactly"/>.
/// Each folder of records has a source-generated context that registers itself here.
/// </summary>
public static partial class Json
{
    private static readonly List<JsonSerializerContext> Contexts = [StorageJson.Default];
    private static JsonSerializerOptions? _compact, _indented, _exact;

    public static void Use(JsonSerializerContext context)
    {
        if (Contexts.Exists(known => known.GetType() == context.GetType()))
            return;
        Contexts.Add(context);
        _compact = _indented = _exact = null;
    }

    public static string Write<T>(T value, bool indented = false) =>
        JsonSerializer.Serialize(value, TypeInfo<T>(indented ? _indented ??= Options(indented: true) : _compact ??= Options(indented: false)));

    /// <summary>The record, or null for a blank text. A broken text throws a <see cref="FormatException"/> that names the place.</summary>
    public static T? Read<T>(string? text) => Read<T>(text, _compact ??= Options(indented: false));

    /// <summary>The same for what people write by hand: a field that the record doesn't have, or that stands there twice, is a mistake, too.</summary>
    public static T? ReadExactly<T>(string? text)
    {
        if (_exact is null)
        {
            _exact = Options(indented: false);
            _exact.UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow;
            _exact.AllowDuplicateProperties = false;
        }
        return Read<T>(text, _exact);
    }

    private static T? Read<T>(string? text, JsonSerializerOptions options)
    {
        if (string.IsNullOrWhiteSpace(text))
            return default;
        try
        {
            return JsonSerializer.Deserialize(text, TypeInfo<T>(options));
        }
        catch (JsonException e)
        {
            throw new FormatException(InPlainWords(e, options), e);
        }
    }

    /// <summary>The place and the mistake. Designers read it, so what programmers call a type has its usual name.</summary>
    internal static string InPlainWords(JsonException e, JsonSerializerOptions options)
    {
        var kind = e.InnerException is JsonException ? "Broken JSON" : "A mistake";
        var mistake = UnknownField().Match(e.Message) is { Success: true, Groups: [_, { Value: var name }, { Value: var record }] }
            ? $"there is no field \"{name}\"{Spelling.Hint(name, FieldsOf(record, options))}"
            : new StringBuilder(e.Message.Split(" Path: ")[0])
                .Replace("System.Int32", "a whole number").Replace("System.Single", "a number").Replace("System.String", "a text in quotes")
                .Replace("System.Boolean", "true or false").ToString();
        return $"{kind} at {e.Path ?? "$"}, line {e.LineNumber + 1}, byte {e.BytePositionInLine + 1}: {mistake}";
    }

    [GeneratedRegex("The JSON property '(.+)' could not be mapped to any .NET member contained in type '(.+)'")]
    private static partial Regex UnknownField();

    private static IEnumerable<string> FieldsOf(string record, JsonSerializerOptions options) =>
        AppDomain.CurrentDomain.GetAssemblies().Select(assembly => assembly.GetType(record)).OfType<Type>().Take(1)
            .SelectMany(type => options.GetTypeInfo(type).Properties).Select(field => field.Name);

    private static JsonTypeInfo<T> TypeInfo<T>(JsonSerializerOptions options) =>
        options.TryGetTypeInfo(typeof(T), out JsonTypeInfo? info)
            ? (JsonTypeInfo<T>)info
            : throw new InvalidOperationException(
                $"No JSON context knows {typeof(T)}: add [JsonSerializable(typeof({typeof(T).Name}))] to its folder's context.");

    /// <summary>What a record computes is not stored. Its base's fields come first.</summary>
    private static void KeepFields(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;
        for (var i = type.Properties.Count - 1; i >= 0; i--)
        {
            JsonPropertyInfo member = type.Properties[i];
            if (member.AttributeProvider is FieldInfo field)
                member.Order = Depth(field.DeclaringType!);
            else
                type.Properties.RemoveAt(i);
        }

        static int Depth(Type owner) => owner.BaseType is { } parent ? Depth(parent) + 1 : 0;
    }

    private static JsonSerializerOptions Options(bool indented) => new()
    {
        TypeInfoResolver = JsonTypeInfoResolver.Combine([.. Contexts]).WithAddedModifier(KeepFields),
        IncludeFields = true,
        WriteIndented = indented,
        IndentSize = 2,
        NewLine = "\n",
        Encoder = new PlainText(),
        NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
        AllowTrailingCommas = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };
}
