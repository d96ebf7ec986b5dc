/*
 * Revives the dead hero with full health and five seconds of Invincible, either directly through
 * playerReliveNow or through reliveByAd once an advert has been earned.
 */
namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    private const float RevivalGuardSeconds = 5;

    public void reliveByAd(bool isEarned)
    {
        // Runs before the check, since sounds must come back after an unearned advert too.
        GoOnAfterAdvert();
        if (!isEarned)
            return;
        try
        {
            closeChoose();
            playerReliveNow();
        }
        catch (Exception error)
        {
            Log.Error(" 死亡看广告回调异常 = ", error);
        }
    }

    public void playerReliveNow()
    {
        var player = Registry.Player;
        var hero = Registry.Hero;
        Registry.RevivesUsed++;
        player.Health = player.maxHp;
        updateBar();
        Registry.IsPlayerDead = hero.isDead = false;
        player.addBuff(new BuffObj(BuffKey.Invincible, RevivalGuardSeconds));
        hero.ShineRevived();
        hero.Movement.playIdleAnim();
    }
}
