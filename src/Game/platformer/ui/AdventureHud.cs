/*
 * Connects the level's display with the managers and the player. Start hands the labels and the
 * boss bar to the managers that fill them, while Update looks at the current player in each frame,
 * so a new player or a new Energy is picked up without a call from outside.
 */
using EmberWilds.KorruEngine;

namespace EmberWilds;

/// <summary>The display over a level.</summary>
public sealed class AdventureHud : Component
{
    public EnergyBar health;
    public BossBar bosses;
    public Label bolts;
    public Button pause_btn;

    public SceneObject pea_count;

    public Label peas;
    /// <summary>
    /// Starts at -1 so that a first count of 0 is written too.
    /// </summary>
    private int _shownPeas = -1;
    private Energy? _shownHealth;

    protected override void Start()
    {
        ScoreManager.Instance.text = bolts;
        ScoreManager.Instance.UpdateDisplay();
        KorruEngine.UIManager.Instance.bossBar = bosses;
        pause_btn.OnClick(_ => PauseManager.Instance.Pause());
    }

    private void ShowHealthOf(Energy energy)
    {
        // The old Energy lets go of the bar first, or both would go on changing it.
        if (_shownHealth != null)
            _shownHealth.bar = null;
        (_shownHealth = energy).bar = health;
        health.Object.Active = true;
        health.SetMaxValue(energy.max);
        health.SetValue(energy.current, willAnimateTransition: false);
    }

    protected override void Update()
    {
        var duzu = GameManager.Instance.player as Booster;
        if (duzu?.hp is { } life && life != _shownHealth)
            ShowHealthOf(life);
        pea_count.Active = duzu is { attacks.subweaponAttackSet.isEnabled: true, mp: not null };
        if (duzu?.mp is { } energy && energy.current != _shownPeas)
            peas.Text = $"{_shownPeas = energy.current}";
    }
}
