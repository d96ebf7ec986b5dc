/*
 * Ties the buttons and stick of the display to the hero's methods, and carries his state back to
 * the bars. Start opens the display and hands out the callbacks, after which input reaches the
 * hero without passing through here. LateUpdate compares the hero and the fight with what was last
 * shown, and touches a part of the display only when its number has changed.
 */
namespace EmberWilds.Showcase;

/// <summary>Joins the head-up display to the sample hero: keys steer him, bars show how he is.</summary>
public sealed class ShowcaseControls : Component
{
    private V_Gameing_UI_Root _hud;
    private ShowcaseFight _fight;
    /// <summary>
    /// No real value is -1, so the first LateUpdate fills in every part.
    /// </summary>
    private int _shownHealth = -1,
        _shownClip = -1,
        _shownCombo = -1,
        _shownKills = -1,
        _shownBoss = -1,
        _shownExperience = -1;

    protected override void Start()
    {
        // ShowcaseFight fills in Hero in its own Start, which must have run before this one.
        _fight = ShowcaseFight.Of(World);
        var hero = _fight.Hero;
        World.Interface.Open("hud");
        _hud = World.Interface.Root.FindBelow<V_Gameing_UI_Root>()!;
        _hud.Stick!.Moves = hero.Walk;
        _hud.Stick.Ends = hero.Stand;
        // Firing follows the button down and up, so holding it keeps him shooting; the other
        // buttons act only on the press.
        _hud.UI_FIRE.Pressed = (_, held) => hero.Firing = held;
        _hud.btnSkill1.Pressed = (_, held) =>
        {
            if (held)
                hero.Swing();
        };
        _hud.btnReload.Pressed = (_, held) =>
        {
            if (held)
                hero.Reload();
        };
    }

    /// <summary>Who looks into his bag isn't eaten meanwhile.</summary>
    protected override void Update() => Clock.Scale = V_Close_Win_Manager.curOpenWinList.Count > 0 ? 0 : 1;

    protected override void LateUpdate()
    {
        var hero = _fight.Hero;
        if (Changes(ref _shownExperience, hero.experience))
            _hud.ShowLevel(hero.level, (float)hero.experience / ShowcaseHero.NextLevel);
        if (Changes(ref _shownHealth, hero.health))
            _hud.ShowHealth(hero.health, hero.maxHealth);
        // Spare rounds need no check of their own, since Reload changes them together with the
        // clip.
        if (Changes(ref _shownClip, hero.clip))
            _hud.weapon_2_num.Text = $"{hero.clip}/{hero.spareRounds}";
        if (Changes(ref _shownCombo, _fight.Combo))
            _hud.ShowCombo(_fight.Combo);
        if (Changes(ref _shownKills, _fight.Kills))
            _hud.map_quest_num[0].Text = $"{Math.Min(30, _fight.Kills)}/30";
        // Changes has already stored the new health in _shownBoss. Without a boss it is 0 of 1,
        // which avoids a division by zero.
        if (Changes(ref _shownBoss, _fight.Boss?.health ?? 0))
            _hud.ShowBoss("铁面屠夫", (float)_shownBoss / (_fight.Boss?.maxHealth ?? 1));
    }

    /// <summary>
    /// Stores the new value as it reports it, so a change is reported once.
    /// </summary>
    private static bool Changes(ref int shown, int now)
    {
        if (shown == now)
            return false;
        shown = now;
        return true;
    }
}
