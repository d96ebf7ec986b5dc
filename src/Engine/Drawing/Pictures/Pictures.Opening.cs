namespace Engine;

/// <summary>
/// Loads the pictures of a new scene in parts, while something covers it.
/// All of them at once would hold up a frame for a tenth of a second.
/// </summary>
public sealed partial class Pictures
{
    /// <summary>
    /// How many texels are loaded in each frame while the scene is covered. They take 10 to 20 ms, which nobody notices
    /// behind a dark cover.
    /// </summary>
    private const int OpeningTexelsAFrame = 1 << 19;

    /// <summary>The pictures that the last frame has left out. The tallest ones are placed first, so that most pictures fit on the page.</summary>
    private readonly HashSet<Picture> _leftOut = [];

    /// <summary>Whether the scene is covered, so that pictures may be left out.</summary>
    internal bool MayLeaveOut { get; private set; }

    /// <summary>Whether pictures of the scene are still missing in this frame.</summary>
    internal bool HasLeftOut { get; private set; }

    /// <summary>Begins the scene. Everything that is drawn from now on belongs to it.</summary>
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

    /// <summary>Ends the scene. What is drawn from now on lies over it, and is never left out.</summary>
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
