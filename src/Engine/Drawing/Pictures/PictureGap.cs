namespace Engine;

/// <summary>Neighbouring pictures in a row whose place can be given to another picture.</summary>
/// <param name="LastDrawn">The last frame that drew one of these pictures.</param>
internal readonly record struct PictureGap(PictureRow Row, int Left, int First, int End, int LastDrawn)
{
    /// <summary>
    /// Finds the neighbours that haven't been drawn for the longest time and leave enough room. This is needed on a
    /// full screen: nearly every row then has some pictures in use, so hardly any row can be cleared as a whole.
    /// </summary>
    public static PictureGap? Find(List<PictureRow> rows, int width, int height, int most, int idleSince)
    {
        PictureGap? best = null;
        if (idleSince == PicturePage.Emptied)
            return best;
        foreach (var row in rows)
            if (row.Height >= height && row.Height <= most)
                for (int first = 0; first < row.Pictures.Count; first++)
                    if (From(row, first, width, best?.LastDrawn ?? idleSince) is { } gap)
                        best = gap;
        return best;
    }

    private static PictureGap? From(PictureRow row, int first, int width, int idleSince)
    {
        int left = first == 0 ? 0 : PicturePage.RightOf(row.Pictures[first - 1]),
            lastDrawn = PicturePage.Emptied;
        for (int end = first; end < row.Pictures.Count; end++)
        {
            lastDrawn = Math.Max(lastDrawn, row.Pictures[end].LastDrawnFrame);
            if (lastDrawn >= idleSince)
                return null;
            if ((end + 1 < row.Pictures.Count ? row.Pictures[end + 1].Left : row.Filled) - left >= width)
                return new(row, left, first, end + 1, lastDrawn);
        }
        return null;
    }

    /// <summary>Puts a picture in the place of the neighbours.</summary>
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
