/*
 * Builds the questions about bag items and talents and carries out a yes. AboutItem ties a
 * question to one cell through Confirmation.AboutRow, so an item that is replaced, used up or put
 * in use before the answer voids the yes. Dismantle and Discard then remove the item, while the
 * two talent resets spend one ticket through UseUp.
 */
namespace EmberWilds;

public static partial class Confirmations
{
    /// <summary>
    /// Returns null for a kind that isn't handled here. If about is null or of another type, the
    /// choice noted in Registry is used. For Dismantle, Registry.ItemOnCard must be set, because
    /// the text is made before AboutItem looks at the cell.
    /// </summary>
    private static Confirmation? OfThingsAndTalents(int kind, Component? about) =>
        kind switch
        {
            ConfirmKind.Dismantle => AboutItem(about, DismantleText(Registry.ItemOnCard!), Dismantle),
            ConfirmKind.Discard => AboutItem(about, "确定要丢弃该道具吗？\n（丢弃后无法恢复）", Discard),
            ConfirmKind.RaiseTalent => Confirmation.AboutRow(
                about as UI_TalentItem ?? Registry.ChosenTalent,
                badge => badge.Talent,
                "确定消耗1个天赋点升级该天赋吗？",
                Registry.ShelterWindows.RaiseTalent
            ),
            // These two show no picture of the tickets, since only one of them is used up
            ConfirmKind.ResetTalents => AboutItem(about, "确定重置天赋吗？", ResetTalents) with
            {
                Thing = null,
            },
            ConfirmKind.ResetFollowerTalents => AboutItem(
                about,
                "确定重置追随者的天赋吗？",
                ResetFollowerTalents
            ) with
            {
                Thing = null,
            },
            _ => null,
        };

    /// <summary>Returns a question about the item in a cell of the bag, which a yes uses up or takes away.</summary>
    private static Confirmation AboutItem(Component? about, string text, Action<UI_BagItem> yes) =>
        Confirmation.AboutRow(
            about as UI_BagItem ?? Registry.ChosenCell,
            cell => cell.Item is { count: > 0, IsInUse: false } item ? item : null,
            text,
            yes
        );

    /// <summary>
    /// The order of the arms matters: for mech parts and wings the arm for experience below 1 must
    /// precede the general one. Experience 0 warns that the item vanishes and half its material
    /// returns; experience 1 promises everything back.
    /// </summary>
    private static string DismantleText(CollectObj item) =>
        item.Record.type switch
        {
            ItemKind.Stone => "确定要分解该配件吗？\n（升星材料100%返还）",
            ItemKind.Core => "确定要分解该核心吗？\n（升星材料100%返还）",
            ItemKind.MechPart when item.MechPartExperience < 1 =>
                "确定要分解该机甲吗？\n（机甲未升级，该机甲将消失，返还50%该机甲的制作材料）",
            ItemKind.MechPart => "确定要分解该机甲吗？\n（机甲已升级，返还全部资源，机甲将失去高级属性）",
            ItemKind.Wing when item.WingExperience < 1 =>
                "确定要分解该翅膀吗？\n（翅膀未升级，该翅膀将消失，返还50%该翅膀的制作材料）",
            ItemKind.Wing => "确定要分解该翅膀吗？\n（翅膀已升级，返还全部资源）",
            _ => "确定要分解该道具吗？\n（分解后无法恢复）",
        };

    private static void Dismantle(UI_BagItem cell)
    {
        // Reported before the item is taken apart, while the cell still holds it. Items of Orange
        // rarity or below aren't reported.
        if (cell.Item.Record.rarity > Rarity.Orange)
            ReportDismantled(cell.Item);
        cell.resolveThisItem();
        Audio_Util.Play("ui_del");
    }

    private static void ReportDismantled(CollectObj item)
    {
        // Anything that is neither Stone nor Core gets the last label, mech parts and wings
        // included.
        string what = item.Record.type switch
        {
            ItemKind.Stone => "分解配件_",
            ItemKind.Core => "分解核心_",
            _ => "分解红装_",
        };
        MyHttpUtil.updateLog(LogKind.DismantledGear, what + item.Key);
    }

    private static void Discard(UI_BagItem cell)
    {
        // The item is read from the cell before the choice is cleared and the card closed.
        Registry.Player.Bag.delItem(cell.Item);
        UI_BagItem.Choose(cell: null);
        Registry.Hud.closeItemInfo();
        Audio_Util.Play("ui_del");
    }

    private static void ResetTalents(UI_BagItem ticket)
    {
        Registry.Player.Talents.resetAllTalent();
        Announce.To(() => Registry.ShelterWindows?.updateTalentListView());
        UseUp(ticket);
        // Has to follow the reset, so that the stats are computed without the old talents;
        // updateBar then shows the result.
        Registry.Player.ComputeStats();
        Registry.Hud.updateBar();
        Registry.Hud.closeItemInfo();
        Announce.Toast("天赋已重置", seconds: 5);
    }

    private static void ResetFollowerTalents(UI_BagItem ticket)
    {
        // One ticket covers both followers; one that is missing is skipped below.
        UseUp(ticket);
        foreach (var follower in new[] { Registry.Follower, Registry.SecondFollower })
        {
            follower?.Talents.resetAllTalent();
            follower?.ComputeStats();
        }
        Registry.Hud.closeItemInfo();
        Announce.Toast("追随者天赋已重置", seconds: 5);
    }

    private static void UseUp(UI_BagItem cell)
    {
        var item = cell.Item;
        // The count goes down first, so that the cell and ApplyAndSaveUseOf see the new number.
        // AboutItem treats a count of 0 as no item, which keeps a spent ticket from being used by
        // a question asked earlier.
        item.count--;
        Announce.To(cell.updateInfo);
        Registry.Player.ApplyAndSaveUseOf(item);
    }
}
