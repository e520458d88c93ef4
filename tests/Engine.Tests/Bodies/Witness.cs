namespace Duskfable.Engine.Tests.Bodies;

/// <summary>Writes down what it touches, and may act on it.</summary>
internal sealed class Witness : Component
{
    private readonly List<string> _heard = [];

    public Action<string>? Then { get; set; }
    public Contact? Last { get; private set; }

    /// <summary>All since the last reading; what repeats is counted.</summary>
    public string Read()
    {
        var text = new List<string>();
        for (int i = 0, next; i < _heard.Count; i = next)
        {
            for (next = i + 1; next < _heard.Count && _heard[next] == _heard[i]; next++)
            {
            }
            text.Add(next - i == 1 ? _heard[i] : $"{_heard[i]} x{next - i}");
        }
        _heard.Clear();
        return string.Join(", ", text);
    }

    protected internal override void TriggerEnter(Collider other) => Hear("enter", other);
    protected internal override void TriggerStay(Collider other) => Hear("stay", other);
    protected internal override void TriggerExit(Collider other) => Hear("exit", other);
    protected internal override void ContactBegin(Contact contact) => Hear("begin", (Last = contact).Collider);
    protected internal override void ContactStay(Contact contact) => Hear("hold", (Last = contact).Collider);
    protected internal override void ContactEnd(Contact contact) => Hear("end", contact.Collider);

    private void Hear(string what, Collider other)
    {
        _heard.Add($"{what} {other.Tag}");
        Then?.Invoke(what);
    }
}
