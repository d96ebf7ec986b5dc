namespace Engine;

/// <summary>A row of pictures on a page.</summary>
public sealed class PictureRow(PicturePage page, int top, int height)
{
    public PicturePage Page { get; } = page;

    /// <summary>The distance from the upper edge of the page, in texels.</summary>
    public int Top { get; } = top;
    public int Height { get; } = height;
    public List<Picture> Pictures { get; } = [];

    /// <summary>The number of texels that are taken, from the left.</summary>
    public int Filled { get; set; }

    /// <summary>Whether some of the pictures haven't been sent to the graphics card.</summary>
    public bool HasNews { get; set; }

    public int LastDrawnFrame { get; set; }

    public int TexelsDrawnSince(int frame)
    {
        int texels = 0;
        foreach (var picture in Pictures)
            if (picture.LastDrawnFrame >= frame)
                texels += picture.Width * picture.Height;
        return texels;
    }

    public void Clear()
    {
        foreach (var picture in Pictures)
            picture.Put(row: null);
        Pictures.Clear();
        Filled = 0;
    }
}
