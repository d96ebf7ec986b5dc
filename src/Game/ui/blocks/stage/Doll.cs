namespace EmberWilds;

/// <summary>The figure of a person in his gear: a picture of the body, and one over it for each worn piece.</summary>
/// <param name="Clothes">In the order of the gear slots.</param>
public readonly record struct Doll(Image Body, Image[] Clothes)
{
    /// <summary>These hats have one picture for the usual skin, and one for the heads of all other skins.</summary>
    private static readonly int[] HatsForSkins = [7402, 7403, 7404, 7407];

    /// <summary>These clothes are tucked into the trousers.</summary>
    private static readonly int[] TuckedIn = [7102, 7108, 7112, 7115, 7117, 7120, 7121];
    private const int DepthTuckedIn = 700,
        DepthOverTrousers = 900,
        LastSkin = 2;

    public void ShowPlayer()
    {
        var player = Registry.Player;
        Show(player.ChosenSkin, [.. player.UsualGear.Slots.Select(worn => worn?.Item)]);
    }

    /// <param name="skinId">Another player may wear a skin that this game doesn't know; he is shown with the usual one.</param>
    /// <param name="gear">In the order of the gear slots; null where nothing is worn.</param>
    public void Show(int skinId, IReadOnlyList<CollectObj?> gear)
    {
        if (skinId is < 0 or > LastSkin)
            skinId = 0;
        Body.Art = Skin(skinId);
        for (int i = 0; i < Clothes.Length; i++)
            Clothes[i].Art = gear.ElementAtOrDefault(i) is { } piece ? Worn(piece, skinId) : "";
        bool isTuckedIn = gear.ElementAtOrDefault(0) is { } clothes && TuckedIn.Contains(clothes.Record.imgId);
        Clothes[0].Depth = isTuckedIn ? DepthTuckedIn : DepthOverTrousers;
    }

    public void Show(FollowerFight_All_Pb follower)
    {
        Show(skinId: 0, gear: []);
        Body.Art = FollowerBody(follower.ToString());
    }

    public static string Worn(CollectObj piece, int skinId)
    {
        string picture = ItemPictures.Worn(piece, Worn(piece.Record.imgId, skinId));
        bool hidesScarf = skinId > 0 && piece.Record.subType == EquipType.Clothes;
        return hidesScarf ? Pictures.Layered(picture, Scarf(skinId)) : picture;
    }

    public static string Worn(int imgId, int skinId) =>
        skinId > 0 && HatsForSkins.Contains(imgId) ? HatForSkins(imgId) : ItemPictures.Worn(imgId);

    [PictureName]
    public static string Skin([CheckedWith("0..2")] int skinId) =>
        $"Res_Texture/ui/#player_skin/player_skin_{skinId}";

    /// <summary>
    /// The clothes' pictures show the usual skin's scarf, so the scarf of another skin is laid over it.
    /// </summary>
    [PictureName]
    private static string Scarf([CheckedWith("1..2")] int skinId) =>
        $"Res_Texture/ui/#player_skin/scarf_{skinId}";

    [PictureName]
    public static string FollowerBody([CheckedWith("Farmer,Girl_Hunter,Cowboy")] string name) =>
        $"Res_Texture/followerFight/{name}_body";

    public static string PetFigure(GDEItemRootData pet) => pet.desc2;

    public static void ShowFollower(Puppet puppet, FollowerFightObj follower)
    {
        puppet.Kind = follower.Who.ToString();
        if (follower.InHand?.Item.Record is { } weapon)
            puppet.HangArt(HandTemplates.PartFor(weapon.pb_key), ItemPictures.InHand(weapon.imgId));
    }

    [PictureName]
    private static string HatForSkins([CheckedWith("7402,7403,7404,7407")] int imgId) =>
        $"Res_Texture/ui/#player_clothes/for_skin/item_{imgId}_1";
}
