namespace EmberWilds;

/// <summary>
/// A mode's place on the world map, with the signs that tell whether the mode is open and has something to do.
/// </summary>
/// <param name="Level">The player's level from which the mode is open.</param>
/// <param name="HasTry">Whether something is left to do there today.</param>
public sealed record MapMode(
    SceneObject Key,
    SceneObject Dot,
    SceneObject Bubble,
    Label OpensAtText,
    int Level,
    bool HasTry
)
{
    public bool Admits(int level) => level >= Level;

    /// <summary>Shows the mode's place on the map as a player of this level sees it.</summary>
    public void Show(int level)
    {
        bool isOpen = Admits(level);
        Bubble.Active = isOpen;
        Dot.Active = isOpen && HasTry;
        OpensAtText.Text = isOpen ? "" : $"[i]<{Level}{LangUtil.getStr("级开启")}>[i]";
        Key.Get<MapPlace>().Show(isOpen);
    }
}
