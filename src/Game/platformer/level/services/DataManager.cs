/*
 * Holds a set of flags in memory and copies them to and from the preferences as whole numbers.
 * Changing a field isn't enough to keep it: Save has to run afterwards, and Load overwrites
 * whatever the fields held.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The abilities that duzu has learnt in the running level.</summary>
public sealed class DataManager : Component
{
    private static DataManager? instance;

    public bool hasVisitedBonusRoom_6;

    public bool hasUnlockedBounce,
        hasUnlockedProjectile,
        hasUnlockedDoubleJump,
        hasUnlockedFly,
        hasUnlockedWallCling;

    public static DataManager Instance => Singletons.Find(instance);

    protected override void Awake()
    {
        // The first living instance stays in charge; a later one takes over only when that one no
        // longer exists.
        if (instance is not { Exists: true })
            instance = this;
    }

    public void Save()
    {
        Keep("HasVisitedBonusRoom_6", hasVisitedBonusRoom_6);
        Keep("HasUnlockedBounce", hasUnlockedBounce);
        Keep("HasUnlockedProjectile", hasUnlockedProjectile);
        Keep("HasUnlockedDoubleJump", hasUnlockedDoubleJump);
        Keep("HasUnlockedFly", hasUnlockedFly);
        Keep("HasUnlockedWallCling", hasUnlockedWallCling);
    }

    public void Load()
    {
        hasVisitedBonusRoom_6 = Kept("HasVisitedBonusRoom_6");
        hasUnlockedBounce = Kept("HasUnlockedBounce");
        hasUnlockedProjectile = Kept("HasUnlockedProjectile");
        hasUnlockedDoubleJump = Kept("HasUnlockedDoubleJump");
        hasUnlockedFly = Kept("HasUnlockedFly");
        hasUnlockedWallCling = Kept("HasUnlockedWallCling");
    }

    /// <summary>
    /// Clears the stored flags as well, since it saves after clearing the fields.
    /// </summary>
    public void ResetData()
    {
        hasVisitedBonusRoom_6 = false;
        ForgetLessons();
        Save();
    }

    /// <summary>
    /// Changes only the fields and leaves the bonus room's flag alone, so the stored abilities come
    /// back with the next Load.
    /// </summary>
    public void ForgetLessons() =>
        hasUnlockedBounce =
            hasUnlockedProjectile =
            hasUnlockedDoubleJump =
            hasUnlockedFly =
            hasUnlockedWallCling =
                false;

    private void Keep(string key, bool flag) => World.Preferences.Set(key, flag ? 1 : 0);

    /// <summary>
    /// Any number other than 1 counts as false.
    /// </summary>
    private bool Kept(string key) => World.Preferences.GetInt(key) == 1;
}
