namespace EmberWilds;

/// <summary>Who takes a supply: the canteen or the clinic.</summary>
public static class SupplyGroup
{
    /// <summary>The canteen takes them.</summary>
    public const int FoodAndAmmunition = 1;

    /// <summary>The clinic takes them.</summary>
    public const int MedicineAndMaterials = 2;

    /// <summary>Of one group, at any level of the shelter.</summary>
    public const int MostNeeds = 4;
}

/// <summary>The tabs of the supply window. The outer two are the canteen's, the inner two the clinic's.</summary>
public static class SupplyTab
{
    public const int Food = 1,
        Materials = 2,
        Medicine = 3,
        Ammunition = 4;

    /// <summary>Who takes what is on this tab: a <see cref="SupplyGroup"/>.</summary>
    public static int GroupOf(int tab) =>
        tab is Food or Ammunition ? SupplyGroup.FoodAndAmmunition : SupplyGroup.MedicineAndMaterials;
}
