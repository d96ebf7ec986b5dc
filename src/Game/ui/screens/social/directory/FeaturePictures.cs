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
            301 => "Res_Texture/portrait/bodo",
            302 => "shelter-looks#motor_0",
            304 => "shelter-looks#sleep_0",
            305 => "shelter-looks#pig_0",
            307 => "Res_Texture/portrait/grey",
            308 => "shelter-camp#camp_tv",
            309 => "shelter-camp#merchant_cart",
            310 => "shelter-looks#shop_0",
            401 => "Res_Texture/achieve/111",
            402 => "Res_Texture/portrait/dale",
            403 => "shelter-looks#rank_0",
            404 => "shelter-looks#mail_0",
            406 => "subway#luggage",
            407 => "shelter-looks#maker_0",
            410 => "Res_Texture/achieve/113",
            501 => "shelter-arcade#game_letters",
            502 => "shelter-arcade#game_numbers",
            503 => "shelter-arcade#game_jewels",
            504 => "shelter-arcade#game_flight",
            Features.HuntTomorrow => "Res_Texture/achieve/1207",
            _ => null,
        };
}
