/*
 * Opens or locks a mode on the map by the player's level: Show sets the bubble, caption and place
 * to match, and lights the dot when the mode is open and has a try.
 */
namespace EmberWilds;

/// <summary>A mode's place on the world map.</summary>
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

    public void Show(int level)
    {
        bool isOpen = Admits(level);
        Bubble.Active = isOpen;
        Dot.Active = isOpen && HasTry;
        OpensAtText.Text = isOpen ? "" : $"[i]<{Level}{LangUtil.getStr("级开启")}>[i]";
        Key.Get<MapPlace>().Show(isOpen);
    }
}
