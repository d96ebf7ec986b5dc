namespace EmberWilds;

// Why he doesn't attack
public partial class V_Player
{
    private const string GunIsEmpty = "子弹耗尽，无法射击！";

    private bool _isNewPress;

    /// <summary>Why he doesn't attack, as it stands on the screen; null when he does.</summary>
    private string? _refusal;

    private static string? Hindrance() =>
        Registry.IsFrozen ? "冰冻中，无法攻击"
        : Registry.IsStunned ? "昏迷中，无法攻击"
        : Registry.IsInWeb ? "蜘蛛网缠住了手臂，无法攻击"
        : null;

    /// <summary>Says why there is no attack, if the button has just been pressed. Always false.</summary>
    private bool RefuseForTarget(string reason)
    {
        if (_isNewPress)
            // a warning waits until any other line has been read
            Registry.Hud?.ShowWarning(_refusal = LangUtil.getStr(reason), seconds: 1);
        return false;
    }

    /// <summary>Tells the player why nothing happens.</summary>
    private bool Refuse(string reason, float seconds)
    {
        Registry.Hud?.showErrTxt(_refusal = LangUtil.getStr(reason), seconds);
        return false;
    }

    /// <summary>There are rounds again, or he has taken another weapon.</summary>
    public void ForgetEmptyGun()
    {
        if (_refusal == LangUtil.getStr(GunIsEmpty))
            TakeBackRefusal();
    }

    /// <summary>One empty gun is no news while the other one fires.</summary>
    private void TakeBackRefusal()
    {
        if (_refusal != null && Registry.Hud is { } hud && hud.ErrorText.Text == _refusal)
            hud.HideErrTxt();
        _refusal = null;
    }
}
