namespace EmberWilds;

/// <summary>Starts the bomber when the player drives through this zone.</summary>
public class EnemyFlyIn : PlayerZone
{
    public SceneObject enemyFly;

    protected override void PlayerEnters()
    {
        if (!Registry.IsDriving)
            return;
        enemyFly.Active = true;
        var bomber = enemyFly.Get<EnemyFly>();
        bomber.reset();
        bomber.startFly();
    }
}
