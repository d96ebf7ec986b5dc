/*
 * Holds the concrete actions that a WorldActionSequence runs when SwitchButton.TriggerEffect
 * reaches it. Most look up TargetActor at the moment they run, find a part of that actor by slot
 * or by name, and change it. The object and function actions work without a target actor. Whatever
 * can't be found is skipped silently, so a wrong name in a level shows up as a switch without
 * effect.
 */
namespace EmberWilds.KorruEngine;

public sealed class EnableDisableObjectWorldAction : WorldAction
{
    public ReferenceType referenceType;
    public SceneObject? objectToEnable;
    public string objectName = "";
    public EnableType enableType;

    public override EffectType GetEffectType() => EffectType.EnableOrDisableObject;

    public override void TriggerEffect()
    {
        // The slot and the name exclude each other: an empty slot doesn't fall back to objectName.
        var found = referenceType == ReferenceType.Slot ? objectToEnable : Object.FindInLevel(objectName);
        if (found != null)
            found.Active = enableType == EnableType.Enable;
    }
}

public sealed class ToggleAbilityWorldAction : WorldAction
{
    public KorruState? ability;
    public AbilityType abilityType;
    public bool willEnableAbility;

    public override EffectType GetEffectType() => EffectType.ToggleAbility;

    public override void TriggerEffect()
    {
        if (TargetActor is not { } actor)
            return;
        // Other takes the state from the ability field; another type is looked up in the target's
        // controller, and without a controller nothing changes. Both ways need a target actor.
        var found = abilityType == AbilityType.Other ? ability : actor.slots.controller?.StateOf(abilityType);
        if (found != null)
            found.isEnabled = willEnableAbility;
    }
}

public sealed class ToggleAttackWorldAction : WorldAction
{
    public string attackName = "";
    public bool willEnableAttack;

    public override EffectType GetEffectType() => EffectType.ToggleAttack;

    public override void TriggerEffect()
    {
        if (
            TargetActor is not { } actor
            || PartOf(actor, holder: "Attacks", attackName, staysInHolder: false) is not { } found
        )
            return;
        // An Attack on the object wins; its ComboChain is switched only when there is no Attack.
        if (found.Find<Attack>() is { } attack)
            attack.isEnabled = willEnableAttack;
        else
            found.Find<ComboChain>()?.SetEnabled(willEnableAttack);
    }
}

public sealed class SetKorruControllerWorldAction : WorldAction
{
    public KorruController? controller;
    public string controllerName = "";
    public ReferenceType referenceType;

    public override EffectType GetEffectType() => EffectType.SetKorruController;

    public override void TriggerEffect()
    {
        if (TargetActor is not { } actor)
            return;
        // By name, the field is overwritten on each run, with null when nothing is found. If the
        // actor has a "Controllers" child, the search stays inside it.
        if (referenceType == ReferenceType.Name)
            controller = PartOf(actor, holder: "Controllers", controllerName, staysInHolder: true)
                ?.Find<KorruController>();
        if (controller != null)
            actor.SetController(controller);
    }
}

public sealed class SetAIRoutineWorldAction : WorldAction
{
    public KorruAIRoutine? aiRoutine;
    public string aiRoutineName = "";

    public override EffectType GetEffectType() => EffectType.SetAIRoutine;

    public override void TriggerEffect()
    {
        if (TargetActor is not { } actor)
            return;
        // The first routine found is kept in the field and used for later runs as well, even if
        // the target has changed by then.
        aiRoutine ??= PartOf(actor, holder: "AI", aiRoutineName, staysInHolder: false)?.Find<KorruAIRoutine>();
        if (aiRoutine != null)
            actor.SetAIRoutine(aiRoutine);
    }
}

public sealed class CallFunctionWorldAction : WorldAction
{
    public Component? callFunctionOnScript;
    public string methodName = "";

    public override EffectType GetEffectType() => EffectType.CallFunction;

    public override void TriggerEffect() => callFunctionOnScript?.After(seconds: 0, methodName);
}
