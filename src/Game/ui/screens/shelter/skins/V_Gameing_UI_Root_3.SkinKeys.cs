/*
 * Leads from the facilities to their skins. SkinKeys ties a button, its dot and its open method
 * together by position, and the open methods pass the right close method and group to
 * LeaveForSkins. checkShowSkinBtnAlertPoint walks the same table to light the dots. A group's
 * entry must therefore stand at index group - 1, or dots and skins would no longer match.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root_3
{
    /// <summary>
    /// These are not nullable, and ShowBedSkinKey and ShowPiggyBankSkinKey use theirs without a
    /// null test.
    /// </summary>
    public SceneObject skinBtn_science,
        skinBtn_science_alert_point,
        skinBtn_motor,
        skinBtn_motor_alert_point,
        skinBtn_baseCityInfo,
        skinBtn_baseCityInfo_alert_point,
        skinBtn_npc_maker,
        skinBtn_npc_maker_alert_point,
        skinBtn_shop,
        skinBtn_shop_alert_point,
        skinBtn_sleep,
        skinBtn_sleep_alert_point,
        skinBtn_pig,
        skinBtn_pig_alert_point;

    /// <summary>
    /// Buttons that lead to the skins of further facilities; null where the layout of the window has no such button.
    /// </summary>
    public SceneObject? skinBtn_rank,
        skinBtn_rank_alert_point,
        skinBtn_stone_levelup,
        skinBtn_stone_levelup_alert_point,
        skinBtn_mail,
        skinBtn_mail_alert_point,
        skinBtn_rock_levelup,
        skinBtn_rock_levelup_alert_point;

    /// <summary>In the order of <see cref="SkinGroup"/>.</summary>
    private (SceneObject? Key, SceneObject? Dot, Action<SceneObject?> Open)[] SkinKeys =>
        [
            (skinBtn_science, skinBtn_science_alert_point, openScienceSkin),
            (skinBtn_motor, skinBtn_motor_alert_point, openMotorSkin),
            (skinBtn_npc_maker, skinBtn_npc_maker_alert_point, openNpcMakerSkin),
            (skinBtn_shop, skinBtn_shop_alert_point, openShopSkin),
            (skinBtn_baseCityInfo, skinBtn_baseCityInfo_alert_point, openBaseCityInfoSkin),
            (skinBtn_rank, skinBtn_rank_alert_point, openRankSkin),
            (skinBtn_stone_levelup, skinBtn_stone_levelup_alert_point, openStoneLevelUpSkin),
            (skinBtn_sleep, skinBtn_sleep_alert_point, openSleepSkin),
            (skinBtn_pig, skinBtn_pig_alert_point, openPigSkin),
            (skinBtn_mail, skinBtn_mail_alert_point, openMailSkin),
            (skinBtn_rock_levelup, skinBtn_rock_levelup_alert_point, openRockLevelUpSkin),
        ];

    /// <summary>
    /// The open methods ignore btn; they take it to fit the Action type in SkinKeys.
    /// </summary>
    public void openScienceSkin(SceneObject? btn) => LeaveForSkins(scienceCloseBtnClick, SkinGroup.Science);

    public void openMotorSkin(SceneObject? btn) => LeaveForSkins(chapterCloseBtnClick, SkinGroup.Motorcycle);

    public void openNpcMakerSkin(SceneObject? btn) =>
        LeaveForSkins(npcMakerCloseBtnClick, SkinGroup.Craftsman);

    public void openShopSkin(SceneObject? btn) => LeaveForSkins(shopCloseBtnClick, SkinGroup.Shop);

    public void openBaseCityInfoSkin(SceneObject? btn) =>
        LeaveForSkins(closeMyBaseCityInfo, SkinGroup.Shelter);

    /// <summary>
    /// The ranking window is closed through the Hud, as this class doesn't own it. The gem window
    /// below is likewise closed through its own owner.
    /// </summary>
    public void openRankSkin(SceneObject? btn) =>
        LeaveForSkins(Registry.Hud.rankCloseBtnClick, SkinGroup.Ranking);

    public void openStoneLevelUpSkin(SceneObject? btn) =>
        LeaveForSkins(stoneLevelUpCloseBtnClick, SkinGroup.StoneBench);

    /// <summary>
    /// The bed and the piggy bank have their buttons beside a question, so closeTwiceOk closes that
    /// question for both.
    /// </summary>
    public void openSleepSkin(SceneObject? btn) => LeaveForSkins(Registry.Hud.closeTwiceOk, SkinGroup.Bed);

    public void openPigSkin(SceneObject? btn) => LeaveForSkins(Registry.Hud.closeTwiceOk, SkinGroup.PiggyBank);

    public void openMailSkin(SceneObject? btn) => LeaveForSkins(mailCloseBtnClick, SkinGroup.LetterBox);

    public void openRockLevelUpSkin(SceneObject? btn) =>
        LeaveForSkins(Registry.Hud.GemWindows.RockLevelUpCloseBtnClick, SkinGroup.GemBench);

    /// <summary>The button stands beside the question whether the player wants to sleep.</summary>
    public void ShowBedSkinKey(bool isShown) => skinBtn_sleep.Active = isShown;

    /// <summary>The button stands beside the question whether the player wants to take the coins.</summary>
    public void ShowPiggyBankSkinKey(bool isShown) => skinBtn_pig.Active = isShown;

    /// <summary>
    /// Up to day 1 this returns without touching a dot, so the dots keep the state they had. From
    /// day 2 on they follow the gifts.
    /// </summary>
    public void checkShowSkinBtnAlertPoint()
    {
        if (Registry.PlayerDay <= DaysWithoutSkinDots)
            return;
        // The index counts from 0 and groups from 1: entry 0 asks for the gift of group 1, entry
        // 10 for that of group 11. Where the layout lacks a dot, ?. skips the assignment.
        foreach (var (i, key) in SkinKeys.Index())
            key.Dot?.Active = HasSkinGift(i + 1);
    }

    /// <summary>
    /// The group must be from 1 to 11, since it also picks the entry in SkinKeys. The close method
    /// gets null because no close button was clicked.
    /// </summary>
    private void LeaveForSkins(Action<SceneObject?> close, int group)
    {
        close(null);
        openSkin(group);
        // The visit puts out the dot even if the gift isn't taken. From day 2 on, the next
        // checkShowSkinBtnAlertPoint lights it again while the gift is still waiting.
        SkinKeys[group - 1].Dot?.Active = false;
    }
}
