namespace Duskfable.Engine.Services;

/// <summary>
/// The answers of the services on their way to the game thread, in the order in which they fall due. Safe from any thread.
/// </summary>
internal static class Answers
{
    private static readonly PriorityQueue<Action, (float Due, int Number)> Waiting = new();
    private static int _number;

    /// <summary>An answer after so many seconds of real time, in the next frame at the earliest.</summary>
    public static void After(float seconds, Action answer)
    {
        lock (Waiting)
            Waiting.Enqueue(answer, (Time.RealNow + seconds, _number++));
    }

    public static void Deliver()
    {
        // What an answer asks for in turn is answered in a later frame.
        for (var last = _number; TakeDue(last) is { } answer;)
        {
            try
            {
                answer();
            }
            catch (Exception problem)
            {
                Log.Error($"A listener of an online service failed: {problem}");
            }
        }
    }

    public static void Clear()
    {
        lock (Waiting)
            Waiting.Clear();
    }

    private static Action? TakeDue(int last)
    {
        lock (Waiting)
        {
            if (!Waiting.TryPeek(out var answer, out var place) || place.Due > Time.RealNow || place.Number >= last)
                return null;
            Waiting.Dequeue();
            return answer;
        }
    }
}
