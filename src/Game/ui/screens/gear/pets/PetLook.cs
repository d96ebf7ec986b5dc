namespace EmberWilds;

/// <summary>A figure that a fighting pet can take instead of its own.</summary>
/// <param name="Form">A <see cref="PetForm"/>.</param>
public sealed record PetLook(int Form, string Name, [FigureName] string Figure, [PictureName] string Icon)
{
    private const int CoinsForEachUse = 500,
        MostCoins = 2500,
        CoinsOfSnowman = 1000;

    /// <summary>True for the looks of the guests Tavro and Daskir, which are on offer only until the guests leave.</summary>
    public bool IsLimited => Form != PetForm.Snowman;

    public Price Price => new(Coins(Uses), Currency.Coins);

    private ref int Uses =>
        ref Form == PetForm.Tavro
            ? ref Registry.Account.PetsTurnedIntoTavro
            : ref Registry.Account.PetsTurnedIntoDaskir;

    /// <param name="form">A <see cref="PetForm"/>.</param>
    public static PetLook Of(int form) =>
        form switch
        {
            PetForm.Tavro => new(
                form,
                Name: "小男孩",
                Figure: "pet_tavro",
                Icon: "Res_Texture/item/item_tavro"
            ),
            PetForm.Daskir => new(
                form,
                Name: "小男孩",
                Figure: "pet_daskir",
                Icon: "Res_Texture/item/item_daskir"
            ),
            _ => new(PetForm.Snowman, Name: "小雪人", Figure: "pet_snow", Icon: "Res_Texture/item/item_snow"),
        };

    public int Coins(int earlierUses) =>
        IsLimited ? Math.Min(earlierUses * CoinsForEachUse, MostCoins) : CoinsOfSnowman;

    public bool BuyFor(CollectObj pet)
    {
        if (!Price.Pay(purpose: "宠物幻化"))
            return false;
        if (IsLimited)
        {
            Uses++;
            SaveUtil.savePetChangeInfo();
        }
        pet.FormOfPet = Form;
        SaveUtil.SavePlayerItemList();
        return true;
    }
}
