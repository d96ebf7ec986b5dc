namespace EmberWilds;

public partial class SysObj
{
    private const int ChargeTiers = 7;

    private const int LastFirstChargeDay = 10;

    /// <inheritdoc cref="DaysWithPetPack"/>
    public int playerHasBuyPetFirstCharge;

    /// <summary>The days since the pack with a pet, for 1 yuan, was bought, from 1 to 10; 0 = never.</summary>
    public ref int DaysWithPetPack => ref playerHasBuyPetFirstCharge;

    /// <summary>For the first, second and third day of the pack with a pet: 1 = the day's gift was taken.</summary>
    public int playerPetFirstChargeGet1,
        playerPetFirstChargeGet2,
        playerPetFirstChargeGet3;

    /// <inheritdoc cref="DaysWithSwordPack"/>
    public int playerHasBuyFirstCharge;

    /// <summary>The days since the pack for 6 yuan was bought, from 1 to 10; 0 = never.</summary>
    public ref int DaysWithSwordPack => ref playerHasBuyFirstCharge;

    /// <summary>The pack for 6 yuan: 1 once the gift of its first or second day was taken.</summary>
    public int playerFirstChargeGet1,
        playerFirstChargeGet2;

    /// <inheritdoc cref="DaysWithSecondPack"/>
    public int playerHasBuyFirstCharge_2;

    /// <summary>The days since the pack for 9 yuan was bought, from 1 to 10; 0 = never.</summary>
    public ref int DaysWithSecondPack => ref playerHasBuyFirstCharge_2;

    /// <summary>The pack for 9 yuan: 1 once the gift of its first or second day was taken.</summary>
    public int playerFirstChargeGet1_2,
        playerFirstChargeGet2_2;

    /// <summary>For each price, "0" while the bonus of the next purchase at that price will be doubled.</summary>
    public string[] playerGoldDoubleArr = [];

    /// <inheritdoc cref="playerGoldDoubleArr"/>
    public ref string[] DoublingUsed => ref playerGoldDoubleArr;

    /// <summary>
    /// 1 once all prices have been set back to the doubled bonus, which happens once in each account.
    /// </summary>
    public int playerResetDoubleCharge;

    public void initFirstChargeAbout()
    {
        var saved = new SavedRecord("first charges", SaveUtil.loadFirstChargeAbout(), separator: '#');
        var pet = saved.Group(0);
        DaysWithPetPack = pet.Amount(0);
        playerPetFirstChargeGet1 = pet.Amount(1);
        playerPetFirstChargeGet2 = pet.Amount(2);
        playerPetFirstChargeGet3 = pet.Amount(3);
        var six = saved.Group(1);
        DaysWithSwordPack = six.Amount(0);
        playerFirstChargeGet1 = six.Amount(1);
        playerFirstChargeGet2 = six.Amount(2);
        var nine = saved.Group(3);
        DaysWithSecondPack = nine.Amount(0);
        playerFirstChargeGet1_2 = nine.Amount(1);
        playerFirstChargeGet2_2 = nine.Amount(2);
        playerResetDoubleCharge = saved.Amount(5);
        var doubled = saved.Group(2);
        DoublingUsed =
        [
            .. Enumerable.Range(0, ChargeTiers).Select(tier => doubled.Flag(tier) ? Noted.Yes : Noted.No),
        ];
        if (playerResetDoubleCharge != 1)
            GiveDoublingsBack();
    }

    private void GiveDoublingsBack()
    {
        Array.Fill(DoublingUsed, Noted.No);
        playerResetDoubleCharge = 1;
        SaveUtil.saveFirstChargeAbout();
    }

    private void CountFirstChargeDays()
    {
        CountDay(ref DaysWithPetPack);
        CountDay(ref DaysWithSwordPack);
        CountDay(ref DaysWithSecondPack);

        static void CountDay(ref int day)
        {
            if (day is < 1 or >= LastFirstChargeDay)
                return;
            day++;
            SaveUtil.saveFirstChargeAbout();
        }
    }
}
