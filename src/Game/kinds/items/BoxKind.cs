namespace EmberWilds;

/// <summary>The kinds of boxes. The item of a box has the kind as its <c>subType</c>. In the table BoxDrop, row <c>box_11</c> is for kind 11.</summary>
public static class BoxKind
{
    public const int GreenGear = 11;
    public const int GreenWeapon = 12;
    public const int BlueGear = 13;
    public const int BlueWeapon = 14;

    /// <summary>Orange gear, in a purple box or an orange one.</summary>
    public const int OrangeGear = 15;
    public const int OrangeWeapon = 16;
    public const int OrangeLightSword = 17;
    public const int RedLightSword = 18;
    public const int RedGear = 19;
    public const int RedWeapon = 20;

    public const int GreenPet = 21;
    public const int BluePet = 22;
    public const int PurplePet = 23;
    public const int GoldPet = 24;
    public const int OrangePet = 25;
    public const int RedPet = 26;

    public const int RareLotteryPet = 27;

    public const int BestLotteryPet = 28;

    /// <summary>An accessory for gear, as <see cref="ItemKind.Stone"/> explains.</summary>
    public const int WhiteStone = 31;
    public const int GreenStone = 32;

    public const int BlueStone = 33;

    public const int PurpleStone = 34;

    public const int GoldStone = 35;

    public const int OrangeStone = 36;

    public const int RedStone = 37;

    public const int RareLotteryStone = 38;

    public const int BestLotteryStone = 39;

    public const int WhiteCore = 71;
    public const int GreenCore = 72;
    public const int BlueCore = 73;
    public const int PurpleCore = 74;
    public const int GoldCore = 75;
    public const int OrangeCore = 76;
    public const int RedCore = 77;

    public const int LotteryGoldCore = 78;

    public const int LotteryOrangeCore = 79;
}
