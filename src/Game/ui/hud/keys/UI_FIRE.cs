namespace EmberWilds;

/// <summary>The fire button: as long as it is held, the hero attacks again and again.</summary>
public class UI_FIRE : Component, ITouched
{
    public SceneObject? UI_FIRE_UP;

    protected override void Awake() => Object.Find<Button>()?.IsQuiet = true;

    public void OnPress(bool isPressed)
    {
        if (isPressed && Registry.InControl == Guide.Scene)
            return;
        Registry.IsAttackHeld = isPressed;
        if (UI_FIRE_UP != null)
            UI_FIRE_UP.Active = isPressed;
        if (isPressed)
            Registry.Hero?.BeginAttack();
    }

    protected override void FixedUpdate()
    {
        if (Registry.Hero is { WantsAttack: true } hero)
            hero.CheckAttack();
    }
}
