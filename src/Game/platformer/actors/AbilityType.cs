namespace EmberWilds.KorruEngine;

/// <summary>The ways in which an actor can move.</summary>
public enum AbilityType
{
    Crouch,
    Dash,
    Glide,
    GroundPound,
    Jump,
    Knockback,
    Landing,

    /// <summary>Any other state. A level names it in a second field.</summary>
    Other,
}

internal static class Abilities
{
    public static KorruState? StateOf(this KorruController controller, AbilityType type)
    {
        var ways = controller.Object;
        return type switch
        {
            AbilityType.Crouch => ways.Find<CrouchState>(),
            AbilityType.Dash => ways.Find<DashState>(),
            AbilityType.Glide => ways.Find<GlideState>(),
            AbilityType.GroundPound => ways.Find<GroundPoundState>(),
            AbilityType.Jump => ways.Find<JumpState>(),
            AbilityType.Knockback => ways.Find<KnockbackState>(),
            AbilityType.Landing => ways.Find<LandingState>(),
            _ => null,
        };
    }
}
