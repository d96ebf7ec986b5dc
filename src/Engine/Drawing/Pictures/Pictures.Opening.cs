namespace Engine;

/// <summary>Loads the pictures of a new scene in parts, while something covers it.</summary>
public sealed partial class Pictures
{
    /// <summary>How many texels are loaded in each frame while the scene is covered.</summary>
    private const int OpeningTexelsAFrame = 1 << 19;

    /// <summary>The pictures that the last frame has left out.</summary>
    private readonly HashSet<Picture> _leftOut = [];

    /// <summary>Whether the scene is covered, so that pictures may be left out.</summary>
    internal bool MayLeaveOut { get; private set; }

    /// <summary>Whether pictures of the scene are still missing in this frame.</summary>
    internal bool HasLeftOut { get; private set; }

    /// <summary>Must be called in each frame before the scene is drawn.</summary>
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

    /// <summary>Must be called in each frame after the scene was drawn.</summary>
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
