namespace EmberWilds;

/// <summary>The key on the card of a chosen quest, until the stamp that it was paid stands there.</summary>
public readonly record struct QuestKey(Button Key, Label Caption, SceneObject Stamp)
{
    private static readonly Colour Pressable = Colour.FromBytes(253, 255, 122),
        NotPressable = Colour.FromBytes(173, 173, 173);

    public void Show(bool isPressable, bool isPaid)
    {
        Stamp.Active = isPaid;
        Key.Object.Active = !isPaid;
        Key.Usable = isPressable;
        Caption.Tint = isPressable ? Pressable : NotPressable;
    }
}
