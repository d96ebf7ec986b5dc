namespace EmberWilds;

/// <summary>
/// The button on the card of a chosen quest, and the stamp that takes its place when the reward was paid.
/// </summary>
public readonly record struct QuestKey(Button Key, SceneObject Stamp)
{
    public void Show(bool isPressable, bool isPaid)
    {
        Stamp.Active = isPaid;
        Key.Object.Active = !isPaid;
        Key.Usable = isPressable;
    }
}
