/*
 * Supplies the general Lottery with what is particular to accessories: the ticket, the questions,
 * the quest and the boxes. The day's count lives in the account and the other progress goes
 * through SaveUtil, so this class adds no instance fields of its own.
 */
namespace EmberWilds;

/// <summary>The rules of the draws of accessories.</summary>
public sealed class StoneLottery : Lottery
{
    /// <summary>
    /// SingleBox and TenBoxes pick from these same four kinds, guided by the draw number.
    /// </summary>
    private static readonly FourBoxes Boxes = new(
        Plain: BoxKind.BlueStone,
        Good: BoxKind.PurpleStone,
        Rare: BoxKind.RareLotteryStone,
        Best: BoxKind.BestLotteryStone
    );

    public override string Noun => "配件";
    public override string Ticket => ItemKey.StoneTicket;
    public override (int One, int Ten) Questions => (ConfirmKind.OneStone, ConfirmKind.TenStones);
    public override int Quest => EventQuestKind.DrawStones;
    public override bool LogsSingleTickets => false;

    public override int DrawnToday
    {
        get => Registry.Account.StoneDrawsToday;
        set => Registry.Account.StoneDrawsToday = value;
    }

    public override string FreeFrom
    {
        get => SaveUtil.NextFreeStoneDraw();
        set => SaveUtil.SaveNextFreeStoneDraw(value);
    }

    public override int SingleBox(int drawNumber) => Boxes.Single(drawNumber);

    public override int[] TenBoxes(int drawNumber) => Boxes.Ten(drawNumber);

    protected override string LoadNumbers() => SaveUtil.LoadStoneGachaInfo();

    /// <summary>
    /// The single and tenfold draws have separate numbers, but they are saved together.
    /// </summary>
    protected override void SaveNumbers(int nextSingle, int nextTen) =>
        SaveUtil.saveStoneGachaInfo(nextSingle, nextTen);
}
