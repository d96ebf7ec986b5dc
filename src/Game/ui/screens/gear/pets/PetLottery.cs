namespace EmberWilds;

/// <summary>The draws of pets, some of which give food instead.</summary>
public sealed class PetLottery : Lottery
{
    /// <summary>Stands in the schedule like a box.</summary>
    public const int Food = 0;
    private const int Plain = 21,
        Fair = 22,
        Good = 23,
        Rare = 27,
        Best = 28,
        Portion = 10;

    public override string Noun => "宠物";
    public override string Ticket => ItemKey.PetTicket;
    public override (int One, int Ten) Questions => (ConfirmKind.OnePet, ConfirmKind.TenPets);
    public override int Quest => EventQuestKind.DrawPets;
    public override string Source => "在宠物抽奖抽得";

    public override int DrawnToday
    {
        get => Registry.sysObj!.curPetGachaCountAll;
        set => Registry.sysObj!.curPetGachaCountAll = value;
    }

    public override string FreeTime
    {
        get => SaveUtil.loadDailyFreePetRefreshTime();
        set => SaveUtil.saveDailyFreePetRefreshTime(value);
    }

    public override int SingleBox(int number) =>
        (number % 40, number % 10) switch
        {
            (20, _) => Rare,
            (0, _) => Best,
            (_, 0) => Good,
            (_, 1 or 3 or 6) => Fair,
            (_, 2 or 5 or 8) => Plain,
            _ => Food,
        };

    public override int[] TenBoxes(int number)
    {
        int prize = (number % 4) switch
        {
            1 => Rare,
            3 => Best,
            _ => Good,
        };
        return [Plain, Plain, Plain, Fair, Fair, Fair, prize, Food, Food, Food];
    }

    protected override CollectObj Open(int box) =>
        box == Food ? new CollectObj(ItemKey.PetFood, Portion) : base.Open(box);

    protected override string LoadNumbers() => SaveUtil.LoadPetGachaInfo();

    protected override void SaveNumbers(int single, int ten) => SaveUtil.savePetGachaInfo(single, ten);
}
