/*
 * Sets the direction of the world's gravity when a collider tagged as the player enters the
 * trigger.
 */
using static EmberWilds.KorruEngine.TagLayerHelper;

namespace EmberWilds.KorruEngine;

/// <summary>Turns the world's gravity round when the player passes.</summary>
public sealed class GravityChanger : Component
{
    public enum Type
    {
        Reverse,
        Normal,
    }

    public Type type;
    public string gravityChangeSound = "";

    protected override void OnTriggerEnter(Collider mine, Collider other)
    {
        var physics = PhysicsManager.Instance;
        float wanted = type == Type.Reverse ? -PhysicsManager.Upright : PhysicsManager.Upright;
        // A positive product means that both values have the same sign, so gravity already points
        // the wanted way and neither the scale nor the sound is touched.
        if (other.Object.Tag != Tag_Name.Player || physics.isSceneLoading || physics.gravityScale * wanted > 0)
            return;
        physics.gravityScale = wanted;
        PlayGravityChangeSound();
    }

    public void PlayGravityChangeSound()
    {
        if (gravityChangeSound.Length > 0)
            Audio_Util.Play(gravityChangeSound);
    }
}
