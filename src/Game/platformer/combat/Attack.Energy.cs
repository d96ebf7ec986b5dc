/*
 * Ties an attack to its energy and to the widget and bar that show it. Start settles whether the
 * energy is the attack's own or its actor's, builds the display and listens to the actor;
 * OnDestroy undoes the listening. Later the actor's events change the energy, while switching the
 * attack or the whole UI on and off changes what is seen.
 */
namespace EmberWilds.KorruEngine;

/// <summary>The energy that an attack costs, and its display over the level.</summary>
public partial class Attack
{
    private bool HasOwnEnergy => slots.mp != null && slots.mp != slots.actor?.mp;

    private bool IsShown => isEnabled || !ui.onlyShowWhenEnabled;

    protected override void Start()
    {
        // Must come first: an attack without energy of its own now shares the actor's, so
        // HasOwnEnergy is false and no second bar is made for it.
        slots.mp ??= slots.actor?.mp;
        if (ui.uiTemplate is { } template)
            MakeWidget(template);
        if (HasOwnEnergy)
        {
            slots.mp!.CreateBar(willDestroyOnLoad: false);
            SwitchBar(IsShown);
        }
        if (slots is not { mp: not null, actor: { } actor })
            return;
        actor.OnWeaponEnergyRestored += OnWeaponEnergyRestored;
        actor.OnWeaponEnergyDecremented += OnWeaponEnergyDecremented;
        actor.OnActorRevived += OnActorRevived;
    }

    protected override void OnDestroy()
    {
        if (uiObject != null && UIManager.IfThere is { } shown)
        {
            shown.OnUIDisplayed -= OnUIDisplayed;
            shown.OnUIHidden -= OnUIHidden;
        }
        // Start may have left without subscribing; taking away a handler that was never added does
        // nothing.
        if (slots.actor is not { } actor)
            return;
        actor.OnWeaponEnergyRestored -= OnWeaponEnergyRestored;
        actor.OnWeaponEnergyDecremented -= OnWeaponEnergyDecremented;
        actor.OnActorRevived -= OnActorRevived;
    }

    // ---- energy

    private bool TakesEnergy(string tag, bool onlyActiveWeapons) =>
        slots.mp is { } energy
        && (tag == energy.energyTag || tag == Energy.AllTags)
        && (isEnabled || !onlyActiveWeapons);

    public void OnWeaponEnergyRestored(int amount, string energyTag, bool onlyActiveWeapons)
    {
        // TakesEnergy is true only if there is energy, which is why the null check can be dropped
        // here.
        if (TakesEnergy(energyTag, onlyActiveWeapons))
            slots.mp!.Restore(amount);
    }

    public void OnWeaponEnergyDecremented(int amount, string energyTag, bool onlyActiveWeapons)
    {
        if (TakesEnergy(energyTag, onlyActiveWeapons))
            slots.mp!.Decrement(amount);
    }

    public void OnActorRevived() => slots.mp?.RefillOnRevive();

    // ---- what is shown

    private void MakeWidget(SceneObject template)
    {
        uiObject = template.Clone();
        ParentHelper.Parent(uiObject, ParentHelper.ParentObject.UI);
        var shown = UIManager.Instance;
        // The events below tell only of later changes, so the present state has to be set by hand.
        uiObject.Active = IsShown && shown.currentDisplayMode == UIManager.DisplayMode.Displayed;
        shown.OnUIDisplayed += OnUIDisplayed;
        shown.OnUIHidden += OnUIHidden;
    }

    private void SwitchBar(bool on)
    {
        if (slots.mp?.bar is { } bar)
            bar.Object.Active = on;
    }

    public override void OnEnabled() => ShowOwn(on: true);

    public override void OnDisabled() => ShowOwn(on: false);

    private void ShowOwn(bool on)
    {
        if (!ui.onlyShowWhenEnabled)
            return;
        if (HasOwnEnergy)
            SwitchBar(on);
        // Hiding works at once, but showing waits while the UI is hidden; OnUIDisplayed then
        // catches up by way of IsShown.
        if (
            uiObject != null
            && (!on || UIManager.Instance.currentDisplayMode == UIManager.DisplayMode.Displayed)
        )
            uiObject.Active = on;
    }

    /// <summary>
    /// MakeWidget subscribes this only after it has set uiObject, so that isn't null here.
    /// </summary>
    public void OnUIHidden() => uiObject!.Active = false;

    public void OnUIDisplayed() => uiObject!.Active = IsShown;
}
