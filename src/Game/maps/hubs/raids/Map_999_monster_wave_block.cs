/*
 * Lets a piece of the wall react to what monsters throw or strike at it. OnTriggerEnter hands
 * shots to Swallow, which plays their effects and destroys them, while other monster weapons only
 * shake the wall. No damage is counted here.
 */
namespace EmberWilds;

/// <summary>A piece of the shelter's wall.</summary>
public class Map_999_monster_wave_block : Component
{
    private const int SilentPercentInShelter = 30;

    public Drawable sp;

    /// <summary>
    /// Noted once at the start, so that a shake that begins during another is still given the
    /// resting place.
    /// </summary>
    private Vector2 _place;

    protected override void Start() => _place = Position;

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        if (other.Object.Find<V_Monster_Bullet>() is { } shot)
            Swallow(shot);
        else if (other.Object.Tag is "monster_weapon_tag" or "monster_bullet_tag")
            Shake();
    }

    private void Swallow(V_Monster_Bullet shot)
    {
        var (burst, sound) = shot.monster_bullet_type switch
        {
            MonsterBulletKind.Acid => (Registry.AcidHit, "posion_boom"),
            MonsterBulletKind.Spores or MonsterBulletKind.Seed => (Registry.SpitHit, "posion_boom"),
            MonsterBulletKind.Slug => (null, "monster_bullet_boom"),
            MonsterBulletKind.Bolt => (null, "monster_arrow_boom"),
            _ => ((SceneObject?)null, ""),
        };
        if (burst != null)
            Bursts.Play(burst, shot.Position);
        // A kind of shot without a sound doesn't shake the wall either, but is destroyed all the
        // same.
        if (sound.Length > 0)
        {
            // In the shelter a draw below 30 keeps the hit silent, about three in ten; on other
            // maps each of these hits is heard.
            if (
                Registry.Player.getCurMapId() != MapId.Shelter
                || Util.rndInt(0, 100) >= SilentPercentInShelter
            )
                Audio_Util.Play(sound, shot.Object);
            Shake();
        }
        shot.destroySelf();
    }

    private void Shake()
    {
        ShakeUtil.Shake(Object, seconds: 0.24f, strength: 0.4f, _place);
        Util.FlashWhenHit(sp, usual: Colour.White);
    }
}
