namespace EmberWilds;

/// <summary>A row of slots that show rewards.</summary>
/// <remarks>Each slot is the parent of its frame, as in the part RewardRow.</remarks>
public readonly record struct RewardSlots(Image[] Frames, Image[] Icons, Label[] Counts)
{
    public int ShowType { get; init; }

    /// <summary>Whether slots without a reward stay visible, as empty frames.</summary>
    public bool KeepsBlanks { get; init; }

    /// <summary>The items of texts like "other2*50"; "0*0" and empty texts stand for none.</summary>
    public static List<CollectObj> Read(params IEnumerable<string?> texts) =>
        [
            .. texts
                .Where(text => text is not (null or "" or Noted.None))
                .Select(Util.ToItemObj)
                .OfType<CollectObj>(),
        ];

    public void Show(params IEnumerable<string?> texts) => Show(Read(texts));

    public void Show(IReadOnlyList<CollectObj> items)
    {
        for (int i = 0; i < Frames.Length; i++)
        {
            bool isFilled = i < items.Count;
            Frames[i].Object.Parent!.Active = isFilled || KeepsBlanks;
            if (isFilled)
            {
                ItemSlot.Show(Frames[i], Icons[i], Counts[i], items[i]);
                ItemSlot.PreviewOnTap(Frames[i], items[i], ShowType);
            }
            else
                ItemSlot.Blank(Frames[i], Icons[i], Counts[i]);
            Frames[i].Object.Find<Button>()?.Touchable = isFilled;
        }
    }
}
