using Microsoft.Xna.Framework;

namespace Duskfable.Engine.Drawing;

/// <summary>What is free of a page on which pictures lie in rows of like height, and come and go.</summary>
internal sealed class AtlasRows(int width, int height)
{
    /// <summary>A picture may lie in a row this much higher than itself before a new row is begun.</summary>
    private const float Slack = 1.25f;

    /// <summary>From top to bottom, without anything between them. An empty one may be cut and joined.</summary>
    private readonly List<Row> _rows = [new Row(0, height, width)];

    public bool IsEmpty => _rows is [{ IsEmpty: true }];

    /// <summary>The height that is free for new rows.</summary>
    public int Spare => _rows.Sum(static row => row.IsEmpty ? row.Height : 0);

    /// <summary>Takes room for a picture, if there is any.</summary>
    public bool TryTake(int wide, int high, out Point corner)
    {
        corner = default;
        if (RowFor(wide, high) is not { } row)
            return false;
        if (row.IsEmpty && row.Height > high)
        {
            _rows.Insert(_rows.IndexOf(row) + 1, new Row(row.Top + high, row.Height - high, width));
            row.Height = high;
        }
        corner = new Point(row.Take(wide), row.Top);
        return true;
    }

    /// <summary>The picture that lay there has left.</summary>
    public void GiveBack(Rectangle place)
    {
        var number = _rows.FindIndex(row => row.Top == place.Y);
        _rows[number].GiveBack(place.Left, place.Right);
        if (!_rows[number].IsEmpty)
            return;
        if (number + 1 < _rows.Count && _rows[number + 1].IsEmpty)
            Join(number);
        if (number > 0 && _rows[number - 1].IsEmpty)
            Join(number - 1);
    }

    private void Join(int upper)
    {
        _rows[upper].Height += _rows[upper + 1].Height;
        _rows.RemoveAt(upper + 1);
    }

    /// <summary>One of about this height; else a new one; else any that is high enough.</summary>
    private Row? RowFor(int wide, int high)
    {
        Row? begun = null, empty = null;
        foreach (var row in _rows)
        {
            if (row.Height < high || !row.Fits(wide))
                continue;
            ref var best = ref row.IsEmpty ? ref empty : ref begun;
            if (best is null || row.Height < best.Height)
                best = row;
        }
        return begun is not null && begun.Height <= high * Slack ? begun : empty ?? begun;
    }

    private sealed class Row(int top, int height, int width)
    {
        /// <summary>From left to right.</summary>
        private readonly List<(int Start, int End)> _gaps = [(0, width)];

        public int Top => top;
        public int Height { get; set; } = height;
        public bool IsEmpty => _gaps is [var gap] && gap == (0, width);

        public bool Fits(int wide) => GapFor(wide) >= 0;

        public int Take(int wide)
        {
            var number = GapFor(wide);
            var (start, end) = _gaps[number];
            if (start + wide == end)
                _gaps.RemoveAt(number);
            else
                _gaps[number] = (start + wide, end);
            return start;
        }

        public void GiveBack(int start, int end)
        {
            var next = _gaps.FindIndex(gap => gap.Start >= end);
            if (next < 0)
                next = _gaps.Count;
            if (next < _gaps.Count && _gaps[next].Start == end)
            {
                end = _gaps[next].End;
                _gaps.RemoveAt(next);
            }
            if (next > 0 && _gaps[next - 1].End == start)
            {
                start = _gaps[--next].Start;
                _gaps.RemoveAt(next);
            }
            _gaps.Insert(next, (start, end));
        }

        private int GapFor(int wide)
        {
            for (var i = 0; i < _gaps.Count; i++)
            {
                if (_gaps[i].End - _gaps[i].Start >= wide)
                    return i;
            }
            return -1;
        }
    }
}
