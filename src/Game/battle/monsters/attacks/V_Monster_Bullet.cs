namespace EmberWilds;

/// <summary>A shot of a monster.</summary>
public class V_Monster_Bullet : Component
{
    /// <summary>Decides what it does to whom it hits.</summary>
    public int monster_bullet_type;

    /// <summary>The monster that has shot it.</summary>
    public SceneObject? atkObj;

    public void shoot(V_Monster vMonsterJs, SceneObject? tar, int shootPointIdx) => NotBuilt.Yet();

    public void destroySelf()
    {
        if (Object.Active)
            UltimatePool.despawn(Object, false);
    }
}
