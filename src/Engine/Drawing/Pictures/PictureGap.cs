namespace Engine;

/// <summary>
/// A place in the middle of a row for a new picture. The place is empty, or has old pictures that <see cref="Fill"/>
/// removes.
/// </summary>
/// <param name="First">The first picture in the gap. <paramref name="End"/> is the picture after the last one.</param>
/// <param name="LastDrawn">The last frame that drew one of the pictures in the gap.</param>
internal readonly record struct PictureGap(PictureRow Row, int Left, int First, int End, int LastDrawn)
{
    /// <summary>
    /// Finds an empty gap, or else the pictures that haven't been drawn for the longest time and leave enough room.
    /// </summary>
    /// <param name="most">The greatest height of a row.</param>
    public static PictureGap? Find(List<PictureRow> rows, int width, int height, int most, int idleSince)
    {
        PictureGap? best = null;
        foreach (var row in rows)
            if (row.Height >= height && row.Height <= most)
                for (int first = 0; first <= row.Pictures.Count; first++)
                    if (From(row, first, width, idleSince) is { } gap && gap.IsBetterThan(best))
                        best = gap;
        return best;
    }

    private bool IsBetterThan(PictureGap? other) =>
        other is not { } gap || (LastDrawn, Row.Height).CompareTo((gap.LastDrawn, gap.Row.Height)) < 0;

    private static PictureGap? From(PictureRow row, int first, int width, int idleSince)
    {
        int left = first == 0 ? 0 : PicturePage.RightOf(row.Pictures[first - 1]),
            lastDrawn = PicturePage.Emptied;
        for (int end = first; ; end++)
        {
            bool isLast = end == row.Pictures.Count;
            if ((isLast ? row.Filled : row.Pictures[end].Left) - left >= width)
                return new(row, left, first, end, lastDrawn);
            if (isLast || row.Pictures[end].LastDrawnFrame >= idleSince)
                return null;
            lastDrawn = Math.Max(lastDrawn, row.Pictures[end].LastDrawnFrame);
        }
    }

    /// <summary>Removes the pictures in the gap, and puts another one there.</summary>
    public void Fill(Picture picture)
    {
        for (int i = First; i < End; i++)
            Row.Pictures[i].Put(row: null);
        Row.Pictures.RemoveRange(First, End - First);
        picture.Row?.Pictures.Remove(picture);
        Row.Pictures.Insert(First, picture);
        picture.Put(Row, Left);
        Row.HasNews = true;
    }
}
