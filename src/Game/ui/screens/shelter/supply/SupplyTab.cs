namespace EmberWilds;

/// <summary>The places that take supplies: the canteen and the clinic.</summary>
public static class SupplyGroup
{
    /// <summary>The supplies that the canteen takes.</summary>
    public const int FoodAndAmmunition = 1;

    /// <summary>The supplies that the clinic takes.</summary>
    public const int MedicineAndMaterials = 2;

    /// <summary>How many kinds of supplies one group takes at most.</summary>
    public const int MostNeeds = 4;
}

/// <summary>The tabs of the supply window. The outer two are the canteen's, the inner two the clinic's.</summary>
public static class SupplyTab
{
    public const int Food = 1,
        Materials = 2,
        Medicine = 3,
        Ammunition = 4;

    /// <summary>Returns a <see cref="SupplyGroup"/>.</summary>
    public static int GroupOf(int tab) =>
        tab is Food or Ammunition ? SupplyGroup.FoodAndAmmunition : SupplyGroup.MedicineAndMaterials;
}
