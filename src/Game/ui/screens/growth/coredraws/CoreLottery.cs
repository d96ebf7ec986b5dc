/*
 * Supplies what is particular to the draws of cores: the texts, the ticket, the questions, the
 * quest and the four boxes. It keeps no progress itself, but reads and writes it through
 * Registry.Account and SaveUtil.
 */
namespace EmberWilds;

/// <summary>The rules of the draws of cores.</summary>
public sealed class CoreLottery : Lottery
{
    private static readonly FourBoxes Boxes = new(
        Plain: BoxKind.BlueCore,
        Good: BoxKind.PurpleCore,
        Rare: BoxKind.LotteryGoldCore,
        Best: BoxKind.LotteryOrangeCore
    );

    public override string Noun => "核心";
    public override string Ticket => ItemKey.CoreTicket;
    public override (int One, int Ten) Questions => (ConfirmKind.OneCore, ConfirmKind.TenCores);
    public override int Quest => EventQuestKind.DrawCores;

    public override int DrawnToday
    {
        get => Registry.Account.CoreDrawsToday;
        set => Registry.Account.CoreDrawsToday = value;
    }

    public override string FreeFrom
    {
        get => SaveUtil.NextFreeCoreDraw();
        set => SaveUtil.SaveNextFreeCoreDraw(value);
    }

    /// <summary>
    /// Single and tenfold draws use the same four boxes, but each asks Boxes in its own way.
    /// </summary>
    public override int SingleBox(int drawNumber) => Boxes.Single(drawNumber);

    public override int[] TenBoxes(int drawNumber) => Boxes.Ten(drawNumber);

    protected override string LoadNumbers() => SaveUtil.LoadCoreGachaInfo();

    /// <summary>
    /// Single and tenfold draws are numbered apart, yet saved in one call.
    /// </summary>
    protected override void SaveNumbers(int nextSingle, int nextTen) =>
        SaveUtil.saveCoreGachaInfo(nextSingle, nextTen);
}
