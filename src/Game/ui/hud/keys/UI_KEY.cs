namespace EmberWilds;

/// <summary>A button of the head-up display.</summary>
public class UI_KEY : Component, ITouched
{
    private const float NotPressed = -1,
        SecondsUntilItGoesOn = 0.5f;

    /// <summary>
    /// What the button does: "1" to "3" takes a weapon, "Q" heals, "O" eats, "P" drinks, and "skill_1" to "skill_7"
    /// uses a <see cref="HeroSkill"/>.
    /// </summary>
    public string CUR_KEY = "";

    public float longClickDuration = 0.3f;

    /// <summary>
    /// Game time at which the player pressed the button, or pointed at it with the mouse; -1 when he does neither, or when
    /// <see cref="longClickDuration"/> is over.
    /// </summary>
    public float startLongPress = NotPressed;

    /// <inheritdoc cref="startLongPress"/>
    public ref float PressedAt => ref startLongPress;

    private float _heldSince = NotPressed;

    private Vector2 _mouseAt;
    private bool _isUnderMouse;

    /// <summary>True when the button has healed or fed the player while it was held.</summary>
    private bool _hasGoneOn;

    public bool isShowSkillInfo;

    public SceneObject? infoTxt;

    private Label? InfoLabel => infoTxt?.Child("txt")?.Find<Label>();

    public void OnPress(bool isPressed)
    {
        bool asks = isPressed && Object.Find<Button>() is not { IsHeldByKey: true };
        PressedAt = asks ? Clock.Now : NotPressed;
        _heldSince = isPressed ? Clock.Now : NotPressed;
        if (isPressed)
            _hasGoneOn = false;
        if (!isPressed)
            HideInfo();
    }

    protected override void Update()
    {
        if (isShowSkillInfo)
            FollowMouse();
        if (_heldSince >= 0 && Clock.Now - _heldSince > SecondsUntilItGoesOn && MayAct)
            _hasGoneOn |= Registry.Hud?.GoOnRefreshing(CUR_KEY) == true;
        if (PressedAt <= 0 || Clock.Now - PressedAt <= longClickDuration)
            return;
        PressedAt = NotPressed;
        if (isShowSkillInfo)
            ShowInfo();
    }

    /// <summary>Notes when the mouse has moved onto the button.</summary>
    private void FollowMouse()
    {
        var mouse = World.Input.Pointer;
        bool wasUnderMouse = _isUnderMouse;
        if (mouse != _mouseAt)
            _isUnderMouse =
                World.Interface.Touches.TopmostAt(World.Interface.FromPixel(_mouseAt = mouse)) == Object;
        if (_isUnderMouse && !wasUnderMouse)
            PressedAt = Clock.Now;
        else if (wasUnderMouse && (!_isUnderMouse || World.Input.HasKeyGoneDown))
        {
            PressedAt = NotPressed;
            HideInfo();
        }
    }

    private void HideInfo()
    {
        if (isShowSkillInfo)
            infoTxt?.Active = false;
    }

    private void ShowInfo()
    {
        if (InfoLabel is not { } label)
            return;
        var (name, about) =
            CarriedThing() is { } thing
                ? (thing.Record.name, WithoutExperience(LangUtil.getStr(thing.Record.desc)))
            : GdeRootUtil.getRootData<GDETalentRootData>(CUR_KEY) is { } skill
                ? (skill.name, LangUtil.getStr(skill.desc).Replace('@', '\n'))
            : ("", "");
        label.Text = $"[FF7308]{LangUtil.getStr(name)}[-]\n{about}";
        infoTxt!.Active = true;
    }

    private CollectObj? CarriedThing() =>
        CUR_KEY switch
        {
            "skill_5" => Registry.Player?.BodyTools.Fitted[0],
            "skill_6" => Registry.Player?.BodyTools.Fitted[1],
            "skill_7" => Registry.Player?.Kits.WithSkill,
            _ => null,
        };

    /// <summary>Removes the experience from a skill's text, such as "（20经验）".</summary>
    public static string WithoutExperience(string text)
    {
        int worth = text.LastIndexOf('（');
        return worth >= 0 && text.EndsWith("经验）", StringComparison.Ordinal) ? text[..worth] : text;
    }

    private static bool MayAct => !Registry.IsPlayerDead && !Registry.IsDriving;

    public void OnClick()
    {
        if (!MayAct || _hasGoneOn)
            return;
        switch (CUR_KEY)
        {
            case "1" or "2" or "3":
                Registry.Hero?.Movement.changeCurUseWeapon(CUR_KEY[0] - '1');
                break;
            case "Q":
                Registry.Hud?.useQ();
                break;
            case "O":
                Registry.Hud?.useFoodKey();
                break;
            case "P":
                Registry.Hud?.useWaterKey();
                break;
        }
    }
}
