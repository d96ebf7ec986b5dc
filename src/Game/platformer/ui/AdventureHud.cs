using EmberWilds.KorruEngine;

namespace EmberWilds;

/// <summary>What one sees over a level: duzu's face and health, the bolts, and the pause key.</summary>
public sealed class AdventureHud : Component
{
    public EnergyBar health;
    public Label bolts;
    public Button pause_btn;

    protected override void Start()
    {
        ScoreManager.Instance.text = bolts;
        ScoreManager.Instance.UpdateDisplay();
        pause_btn.OnClick(_ => PauseManager.Instance.Pause());
        if (GameManager.Instance.player?.hp is not { } energy)
            return;
        energy.bar = health;
        health.SetMaxValue(energy.max, false, false);
        health.SetValue(energy.current, false);
    }
}
