namespace EmberWilds;

/// <summary>Three items that a window gives away, with a mark on each once it is taken.</summary>
public readonly record struct GiftShelf(
    Image[] Frames,
    Image[] Icons,
    Label[] Counts,
    Label[] Names,
    SceneObject[] Taken
)
{
    public const int Size = 3;

    public UI_Loop_Anim[] Shines { get; init; } = [];

    public void Show(IReadOnlyList<CollectObj> gifts, bool areTaken)
    {
        for (int i = 0; i < Size; i++)
        {
            ItemSlot.Show(Frames[i], Icons[i], Counts[i], gifts[i]);
            ItemSlot.Name(Names[i], gifts[i]);
        }
        foreach (var shine in Shines)
            shine.ShowRedShine();
        Mark(areTaken);
    }

    public void Mark(bool areTaken)
    {
        foreach (var mark in Taken)
            mark.Active = areTaken;
    }
}
