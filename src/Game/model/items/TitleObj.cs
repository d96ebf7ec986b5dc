namespace EmberWilds;

/// <summary>A title and its progress. The flags are 0 or 1: earned, worn, shown to others, and newly earned.</summary>
public partial class TitleObj(
    GDETitleRootData root,
    int cur_progress,
    int isEarned,
    int isWorn,
    int isShown,
    int isNewlyEarned
)
{
    public GDETitleRootData baseData = root;

    public ref GDETitleRootData Record => ref baseData;
    public int lock_type = isEarned,
        cur_progress = cur_progress,
        is_equip = isWorn,
        is_view = isShown,
        is_check_point = isNewlyEarned;

    /// <summary>1 while the title has a red dot.</summary>
    public ref int NewlyEarned => ref is_check_point;

    /// <summary>1 once the title is earned.</summary>
    public ref int Earned => ref lock_type;

    /// <summary>1 while others see the title beside the player's name.</summary>
    public ref int IsSeenByOthers => ref is_view;

    /// <summary>1 while the player wears the title.</summary>
    public ref int IsWorn => ref is_equip;

    public bool IsEarned => Earned == 1;

    /// <summary>Whether the player hasn't looked at the title since he earned it.</summary>
    public bool IsNews => NewlyEarned == 1;
}
