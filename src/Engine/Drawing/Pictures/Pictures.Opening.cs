namespace Engine;

/// <summary>Lets a new scene come in parts, behind what covers it: all its pictures at once would hold up a frame for a tenth of a second.</summary>
public sealed partial class Pictures
{
    /// <summary>So many texels take 10 to 20 ms, which nobody feels behind a dark cover.</summary>
    private const int OpeningTexelsAFrame = 1 << 19;

    /// <summary>What the last frame has left out. The highest come first: so the page takes the most.</summary>
    private readonly HashSet<Picture> _leftOut = [];

    /// <summary>Nobody sees the scene now, so it needn't be whole.</summary>
    internal bool MayLeaveOut { get; private set; }

    /// <summary>Something of the scene is still missing in this frame.</summary>
    internal bool HasLeftOut { get; private set; }

    /// <summary>What is drawn from now on belongs to the scene.</summary>
    internal void BeginScene(bool mayLeaveOut)
    {
        (MayLeaveOut, HasLeftOut) = (false, false);
        if (_leftOut.Count > 0)
            PlaceLeftOut(mayLeaveOut ? OpeningTexelsAFrame : int.MaxValue);
        MayLeaveOut = mayLeaveOut;
    }

    private void PlaceLeftOut(int texels)
    {
        foreach (var picture in _leftOut.OrderByDescending(picture => picture.Height))
        {
            if (texels <= 0)
                break;
            texels -= picture.Width * picture.Height;
            if (!picture.HasPlace)
                Place(picture);
        }
        _leftOut.Clear();
    }

    /// <summary>What is drawn from now on lies over the scene, and is always whole.</summary>
    internal void EndScene() => MayLeaveOut = false;

    internal void LeaveOut() => HasLeftOut = true;

    private bool LeavesOut(Picture picture)
    {
        if (!MayLeaveOut)
            return false;
        _leftOut.Add(picture);
        return HasLeftOut = true;
    }
}
