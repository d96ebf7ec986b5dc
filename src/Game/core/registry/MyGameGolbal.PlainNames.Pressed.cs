namespace EmberWilds;

// Plain names for keys that are pressed
public static partial class MyGameGolbal
{
    /// <summary>The key to talk, to use a thing, to drive or for music was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsUsePressed => ref is_click_talk_key;

    /// <summary>The key that sets off charges was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsDetonatePressed => ref is_click_boom_key;

    /// <summary>The attack key is held.</summary>
    public static ref bool IsAttackHeld => ref is_click_attack_key;

    /// <summary>The search key was pressed; nothing has answered it yet.</summary>
    public static ref bool IsSearchPressed => ref is_click_search_key;

    /// <summary>The key that waters was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsWaterPressed => ref is_click_grow_water_key;

    /// <summary>The key that rids plants of bugs was pressed, and nothing has answered it yet.</summary>
    public static ref bool IsPestControlPressed => ref is_click_grow_bug_key;
}
