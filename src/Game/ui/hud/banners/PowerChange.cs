using Engine;

namespace EmberWilds;

/// <summary>The banner of a new power rating: it unfolds, shows the change, counts up or down to the new number and folds away.</summary>
public sealed class PowerChange : Component
{
    private const float UnfoldSeconds = 0.12f,
        ReadSeconds = 0.6f,
        CountSeconds = 0.5f,
        RestSeconds = 0.5f,
        FoldSeconds = 0.08f;

    public Label atk_txt_cur_power,
        atk_txt_add_number;

    private int _from,
        _change,
        _shown;
    private float _age;

    public void Show(int from, int change)
    {
        _age = Object.Active ? UnfoldSeconds : 0;
        (_from, _change) = (from, change);
        atk_txt_add_number.Text = change < 1 ? $"{change}" : $"+{change}";
        atk_txt_add_number.Tint = change < 1 ? Colour.FromBytes(229, 39, 39) : Colour.FromBytes(36, 225, 0);
        Write(from);
        Object.Active = true;
    }

    protected override void Update()
    {
        const float CountsAt = UnfoldSeconds + ReadSeconds,
            FoldsAt = CountsAt + CountSeconds + RestSeconds;
        _age += Clock.RealDelta;
        float counted = Part(CountsAt, CountSeconds);
        atk_txt_add_number.Alpha = 1 - counted;
        int now = _from + (int)(_change * (double)counted);
        if (now != _shown)
            Write(now);
        Object.LocalScale = new(Part(0, UnfoldSeconds), 1 - Part(FoldsAt, FoldSeconds));
        Object.Active = _age < FoldsAt + FoldSeconds;
    }

    private float Part(float start, float seconds) => Math.Clamp((_age - start) / seconds, 0, 1);

    private void Write(int power)
    {
        _shown = power;
        atk_txt_cur_power.Text = LangUtil.getStr("战力: ") + power;
    }
}
