namespace EmberWilds;

/// <summary>The key on the card of a chosen quest, until the stamp that it was paid stands there.</summary>
public readonly record struct QuestKey(Button Key, SceneObject Stamp)
{
    public void Show(bool isPressable, bool isPaid)
    {
        Stamp.Active = isPaid;
        Key.Object.Active = !isPaid;
        Key.Usable = isPressable;
    }
}
