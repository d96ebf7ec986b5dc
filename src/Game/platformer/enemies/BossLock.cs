/*
 * Start gathers the level's active bosses once and turns the collider off and the tint dark, and
 * Decide undoes both when none of them is left alive. The component then disables itself, so its
 * checks end there.
 */
namespace EmberWilds.KorruEngine;

/// <summary>Keeps an exit shut and dark until the level's bosses are beaten.</summary>
public sealed class BossLock : Stepped
{
    private static readonly Colour Dark = Colour.Parse("5a5870");

    private KorruActor[] _bosses = [];

    /// <summary>Shuts the exit if the level has a boss.</summary>
    protected override void Start()
    {
        _bosses =
        [
            .. KorruSceneManager
                .Instance.InLevel<Boss>()
                .Where(static boss => boss.Object.ActiveInHierarchy)
                .Select(static boss => boss.Object.Get<KorruActor>()),
        ];
        if (_bosses.Length > 0)
            Shut(isShut: true);
        else
            Enabled = false;
    }

    protected internal override void Decide()
    {
        // A destroyed boss counts as beaten like a dead one; with two bosses, both must be gone.
        if (
            _bosses.Length == 0
            || Array.Exists(_bosses, static boss => boss is { Exists: true, isDead: false })
        )
            return;
        Shut(isShut: false);
        Enabled = false;
    }

    private void Shut(bool isShut)
    {
        Object.Get<Collider>().Enabled = !isShut;
        Object.Get<Sprite>().Tint = isShut ? Dark : Colour.White;
    }
}
