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

    public ref int NewlyEarned => ref is_check_point;

    public ref int Earned => ref lock_type;

    public ref int IsSeenByOthers => ref is_view;

    public ref int IsWorn => ref is_equip;

    public bool IsEarned => Earned == 1;

    public bool IsNews => NewlyEarned == 1;
}
