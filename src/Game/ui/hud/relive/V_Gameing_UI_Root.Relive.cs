namespace EmberWilds;

// How a dead player gets up where he fell, for a ticket or an advert
public partial class V_Gameing_UI_Root
{
    private const float RevivalGuardSeconds = 5;

    /// <summary>Revives the player if the advert for it was watched to the end.</summary>
    public void reliveByAd(bool isEarned)
    {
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
