/*
 * Fixes what each draw of pets gives and where its counters are stored. The result depends on
 * nothing but the number of the draw, so single draws repeat after 40 and draws of ten after 4.
 * Both methods return kinds of boxes, or Food, and Open turns each into an object.
 */
namespace EmberWilds;

/// <summary>The rules of the draws of pets.</summary>
public sealed class PetLottery : Lottery
{
    /// <summary>The number that stands for food in the results of <see cref="SingleBox"/> and <see cref="TenBoxes"/>.</summary>
    public const int Food = 0;
    /// <summary>
    /// The amount of pet food in one result of Food.
    /// </summary>
    private const int Portion = 10;

    public override string Noun => "宠物";
    public override string Ticket => ItemKey.PetTicket;
    public override (int One, int Ten) Questions => (ConfirmKind.OnePet, ConfirmKind.TenPets);
    public override int Quest => EventQuestKind.DrawPets;
    public override string Source => "在宠物抽奖抽得";

    public override int DrawnToday
    {
        get => Registry.Account.PetDrawsToday;
        set => Registry.Account.PetDrawsToday = value;
    }

    public override string FreeFrom
    {
        get => SaveUtil.NextFreePetDraw();
        set => SaveUtil.SaveNextFreePetDraw(value);
    }

    /// <summary>
    /// The first two cases must stay on top, because 20 and 40 are multiples of 10 as well. Draw 20
    /// gives the rare box, 40 the best, 10 and 30 a purple one, 13 a blue one, 15 a green one and
    /// 17 food.
    /// </summary>
    public override int SingleBox(int drawNumber) =>
        (drawNumber % 40, drawNumber % 10) switch
        {
            (20, _) => BoxKind.RareLotteryPet,
            (0, _) => BoxKind.BestLotteryPet,
            (_, 0) => BoxKind.PurplePet,
            (_, 1 or 3 or 6) => BoxKind.BluePet,
            (_, 2 or 5 or 8) => BoxKind.GreenPet,
            _ => Food,
        };

    public override int[] TenBoxes(int drawNumber)
    {
        // Only this one of the ten results varies: draws 1 to 4 give rare, purple, best and
        // purple.
        int prize = (drawNumber % 4) switch
        {
            1 => BoxKind.RareLotteryPet,
            3 => BoxKind.BestLotteryPet,
            _ => BoxKind.PurplePet,
        };
        return
        [
            BoxKind.GreenPet,
            BoxKind.GreenPet,
            BoxKind.GreenPet,
            BoxKind.BluePet,
            BoxKind.BluePet,
            BoxKind.BluePet,
            prize,
            Food,
            Food,
            Food,
        ];
    }

    /// <summary>
    /// Food is no kind of box, so it is caught before base.Open sees it.
    /// </summary>
    protected override CollectObj Open(int box) =>
        box == Food ? new CollectObj(ItemKey.PetFood, Portion) : base.Open(box);

    protected override string LoadNumbers() => SaveUtil.LoadPetGachaInfo();

    protected override void SaveNumbers(int nextSingle, int nextTen) =>
        SaveUtil.savePetGachaInfo(nextSingle, nextTen);
}
