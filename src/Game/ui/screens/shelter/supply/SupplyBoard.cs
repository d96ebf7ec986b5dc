namespace EmberWilds;

/// <summary>A board in the picture of the store.</summary>
public class SupplyBoard : Component
{
    [Count(10)]
    public Image[] things;

    /// <summary>Shows the needs of a tab on the lowest boards; those above stay empty.</summary>
    /// <param name="tab">A <see cref="SupplyTab"/>.</param>
    public static void Show(SupplyBoard[] boards, int tab)
    {
        var needs = SupplyNeed.Current.FindAll(need => need.Tab == tab);
        int empty = boards.Length - needs.Count;
        foreach (var (i, board) in boards.Index())
            board.Show(i < empty ? null : needs[i - empty]);
    }

    private void Show(SupplyNeed? need)
    {
        foreach (var thing in things)
            thing.Object.Active = need != null;
        if (need == null)
            return;
        string picture = ItemPictures.OnFloor(GdeRootUtil.Needed<GDEItemRootData>(need.Keys[0]).imgId);
        foreach (var thing in things)
            thing.Art = picture;
        Tally.Show(things, need.HandedIn, need.PointsNeeded);
    }
}
