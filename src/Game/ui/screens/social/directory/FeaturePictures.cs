using Engine;

namespace EmberWilds;

/// <summary>Where a feature is found, as the player sees it in the shelter and the camp, so that he knows the place again.</summary>
public static class FeaturePictures
{
    /// <summary>Null where the thing that the feature gives says more.</summary>
    [PictureName]
    public static string? Of(int code) =>
        code switch
        {
            FeatureKind.BodoShop => "Res_Texture/portrait/bodo",
            FeatureKind.Exploration => "shelter-looks#motor_0",
            FeatureKind.Tent => "shelter-looks#sleep_0",
            FeatureKind.PiggyBank => "shelter-looks#pig_0",
            FeatureKind.DailyGift => "Res_Texture/portrait/grey",
            FeatureKind.Television => "shelter-camp#camp_tv",
            FeatureKind.Merchant => "shelter-camp#merchant_cart",
            FeatureKind.Shop => "shelter-looks#shop_0",
            FeatureKind.DailyQuests => "Res_Texture/achieve/111",
            FeatureKind.Dispatch => "Res_Texture/portrait/dale",
            FeatureKind.Rankings => "shelter-looks#rank_0",
            FeatureKind.Mail => "shelter-looks#mail_0",
            FeatureKind.StoreRoom => "subway#luggage",
            FeatureKind.Craftsman => "shelter-looks#maker_0",
            FeatureKind.Chapters => "Res_Texture/achieve/113",
            FeatureKind.Adventure => "shelter-arcade#game_letters",
            FeatureKind.Numbers => "shelter-arcade#game_numbers",
            FeatureKind.Jewels => "shelter-arcade#game_jewels",
            FeatureKind.SpaceShooter => "shelter-arcade#game_flight",
            FeatureKind.HuntTomorrow => "Res_Texture/achieve/1207",
            _ => null,
        };
}
