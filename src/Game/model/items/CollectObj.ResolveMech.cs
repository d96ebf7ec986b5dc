/*
 * Dismantles mech parts and wings on behalf of resolveItem. A piece with experience returns
 * materials for its experience and breaks, plus copies of itself; one without goes to ResolveFresh
 * with a yield that depends on its rarity.
 */
namespace EmberWilds;

public partial class CollectObj
{
    private void ResolveMechPart()
    {
        if (MechPartExperience < 1)
        {
            ResolveFresh(DismantleYield.FreshMechPart(Record.rarity));
            return;
        }
        string source = "分解机甲-" + Record.name;
        var items = Make(DismantleYield.MechPart(MechPartExperience, MechPartStep));
        HandOut(items, isShown: true, isSaved: true, source);
        var copies = HandOutCopies(DismantleYield.Copies(Consts.MechBreakCopies, MechPartStep), source);
        ShowRewards([.. items, .. copies], Coloured(items) + Coloured(Record, copies.Count));
    }

    private void ResolveWing()
    {
        if (WingExperience < 1)
        {
            ResolveFresh(DismantleYield.FreshWing(Record.rarity));
            return;
        }
        var items = Make(DismantleYield.Wing(WingExperience, wing_step));
        // Items go out one by one because the source differs: wing food is kept out of the
        // server's log, while the others are logged under the wing's name.
        foreach (var item in items)
            HandOut(
                [item],
                isShown: true,
                isSaved: true,
                item.Key == ItemKey.WingFood ? PlayerItemListObj.NotInServerLog : "分解翅膀-" + Record.name
            );
        var copies = HandOutCopies(
            DismantleYield.Copies(Consts.WingBreakCopies, wing_step),
            PlayerItemListObj.NotInServerLog
        );
        // Materials and copies were handed out separately but are shown as one list of rewards.
        ShowRewards([.. items, .. copies], Coloured(items) + Coloured(Record, copies.Count));
    }

    private void ResolveFresh(List<DismantleYield.Part> parts)
    {
        // Some fresh pieces may yield nothing; then nothing is handed out or shown.
        if (parts.Count == 0)
            return;
        var items = Make(parts);
        HandOut(items, isShown: true, isSaved: true, "分解道具-" + Record.name);
        ShowRewards(items, Coloured(items));
    }
}
