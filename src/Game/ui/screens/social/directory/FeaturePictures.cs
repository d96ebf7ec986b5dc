/*
 * Maps the code of a feature to the name of its picture, through two switches that keep no state.
 * Of gives null for a code without an arm, so its caller must be ready to show an item's picture
 * instead. PlaceOf has a name for every number. A name is either a path that starts with
 * Res_Texture or two parts joined by a #. HuntTomorrow stands in both switches, with a different
 * picture in each.
 */
namespace EmberWilds;

/// <summary>The pictures of the features in the directory.</summary>
public static class FeaturePictures
{
    /// <summary>Null when an item's picture stands for the feature.</summary>
    [PictureName]
    public static string? Of(int code) =>
        code switch
        {
            FeatureKind.BodoShop => "Res_Texture/portrait/bodo",
            FeatureKind.ChapterSweep => "shelter-looks#motor_0",
            FeatureKind.Tent => "shelter-looks#sleep_0",
            FeatureKind.PiggyBank => "shelter-looks#pig_0",
            FeatureKind.DailyGift => "Res_Texture/portrait/grey",
            FeatureKind.Television => "shelter-camp#camp_tv",
            FeatureKind.Merchant => "shelter-camp#merchant_cart",
            FeatureKind.Shop => "shelter-looks#shop_0",
            // a skull
            FeatureKind.DailyQuests => "Res_Texture/achieve/111",
            FeatureKind.Dispatch => "Res_Texture/portrait/dale",
            FeatureKind.Rankings => "shelter-looks#rank_0",
            FeatureKind.Mail => "shelter-looks#mail_0",
            FeatureKind.StoreRoom => "subway#luggage",
            FeatureKind.Craftsman => "shelter-looks#maker_0",
            // a map
            FeatureKind.Chapters => "Res_Texture/achieve/113",
            FeatureKind.Adventure => "shelter-arcade#game_letters",
            FeatureKind.Numbers => "shelter-arcade#game_numbers",
            FeatureKind.Jewels => "shelter-arcade#game_jewels",
            FeatureKind.SpaceShooter => "shelter-arcade#game_flight",
            // a trophy
            FeatureKind.HuntTomorrow => "Res_Texture/achieve/1207",
            _ => null,
        };

    /// <summary>
    /// Never returns null, because the last arm takes whatever the others leave. It is meant for
    /// ShelterRaid, but a new task without an arm of its own would get the watchtower too, without
    /// any error. The arms name 17 kinds, and ShelterRaid makes 18, as many as the numbers in
    /// CheckedWith: 1 to 16, 21 and 999.
    /// </summary>
    [PictureName]
    public static string PlaceOf([CheckedWith("1..16,21,999")] int task) =>
        task switch
        {
            FeatureKind.Archery => "kit#m_target",
            FeatureKind.SpecialQuests => "machines#notice",
            FeatureKind.SecretRealm => "road-office#ministry_door",
            FeatureKind.Abyss => "mine-abyss#endless_lift",
            FeatureKind.Visits => "kit#m_house",
            FeatureKind.LimitChallenge => "modes#roadblock",
            FeatureKind.Graveyard => "kit#m_grave",
            FeatureKind.WorldBoss => "kit#m_giant",
            FeatureKind.Mine => "kit#m_mine",
            FeatureKind.Forest => "kit#m_tree",
            FeatureKind.Rescue => "kit#m_medic",
            FeatureKind.CoreBattle => "kit#m_lab",
            FeatureKind.MechBattle => "kit#m_mech",
            FeatureKind.MapSupplies => "kit#m_raft",
            FeatureKind.GuildChapters or FeatureKind.GuildBosses => "guild#standard",
            FeatureKind.HuntTomorrow => "shelter-terminus#score_board",
            // FeatureKind.ShelterRaid
            _ => "shelter-terminus#watchtower",
        };
}
