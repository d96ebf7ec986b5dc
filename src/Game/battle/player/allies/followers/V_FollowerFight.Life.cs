/*
 * Handles a follower's healing, defeat and removal. playDead starts the chain: sleepNow ends his
 * fight and marks him dead, fadeOut follows after 3 seconds, and destroyNow comes 1.3 seconds
 * later, when the fade of one second is over. The resting flag in Registry has its own timer of 10
 * seconds from the fall.
 */
namespace EmberWilds;

public partial class V_FollowerFight
{
    private const int LastLevelOfFreeHeals = 60;
    private const float HealsBelowShare = 0.5f,
        HealToastSeconds = 1.5f,
        FallToastSeconds = 6,
        LiesSeconds = 3,
        RestSeconds = 10,
        FadeSeconds = 1,
        GoneAfterSeconds = 1.3f;

    /// <summary>Lets a wounded follower heal himself with whatever the player has in the quick slot.</summary>
    public void CheckHealMy()
    {
        var player = Registry.Player;
        // Exactly half health does not count as wounded: of 100 points, 49 lead to healing and 50
        // do not.
        if (Stats.curHp >= Stats.maxHp * HealsBelowShare || player.HealingItem is not { } medicine)
            return;
        ShowHealing();
        Stats.ApplyEffect(ItemEffect.Heal, medicine.Record.value1, showsGainInHud: true);
        if (player.curLevel <= LastLevelOfFreeHeals)
        {
            TellOfHealing("自动治疗追随者（60级前不扣除药品）");
            return;
        }
        UseUp(medicine);
        TellOfHealing("自动使用药品治疗追随者");
    }

    private static void TellOfHealing(string text) =>
        Announce.To(() => Registry.Hud?.ShowHint(LangUtil.getStr(text), HealToastSeconds));

    public void playDead()
    {
        sleepNow();
        Perform(Dead);
        Announce.Toast("追随者受伤倒地，10秒后可点击上阵继续作战。", FallToastSeconds);
        After(LiesSeconds, fadeOut);
        Registry.IsFollowerGoingToRest = true;
        // The follower is destroyed about 4.3 seconds after his fall, so this callback is static
        // and touches only Registry.
        Timeline.Plan(RestSeconds, static () => Registry.IsFollowerGoingToRest = false);
    }

    public void sleepNow()
    {
        // This must come first: playIdleAnimForAi does nothing while isAttacking or isDead is set,
        // which is also why isDead is set only after it.
        BreakOffAttack();
        playIdleAnimForAi();
        isDead = true;
        StopThinking();
        ForgetFight();
        updateHpBar();
        reloadAnim.Object.Active = false;
        Announce.To(() => Registry.ShelterWindows?.CloseSheetOf(Fighter));
        if (isFollower2)
            Announce.To(static () => Registry.ShelterWindows?.ShowSecondFollowerDown());
        else
            Announce.To(static () => Registry.ShelterWindows?.ShowFirstFollowerDown());
    }

    public void fadeOut()
    {
        if (!Exists || !isDead)
            return;
        World.Tweens.Kill(anim);
        World.Tweens.Fade(anim, toAlpha: 0, FadeSeconds);
        After(GoneAfterSeconds, destroyNow);
    }

    public override void destroyNow()
    {
        if (!Exists)
            return;
        // Entries are cleared only if they still point to this follower, so another one registered
        // in the meantime keeps his place.
        if (Registry.FollowerActor == this)
            (Registry.FollowerObject, Registry.FollowerActor, Registry.Follower) = (null, null, null);
        if (Registry.SecondFollowerActor == this)
            (Registry.SecondFollowerObject, Registry.SecondFollowerActor, Registry.SecondFollower) = (
                null,
                null,
                null
            );
        Object.Destroy();
    }

    private static void UseUp(CollectObj medicine)
    {
        // A stack of 1 falls to 0 and leaves the bag; a larger one stays, and its new count is
        // shown and saved below.
        if (--medicine.count <= 0)
        {
            Registry.Player.Bag.delItem(medicine);
            return;
        }
        Registry.Hud?.updateQBtn(medicine);
        Registry.Hud?.ShowBagChange(medicine);
        SaveUtil.SavePlayerItemList();
    }
}
