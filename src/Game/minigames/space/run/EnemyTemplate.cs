namespace EmberWilds.SpaceShooter;

/// <summary>The names of the templates of everything that enters the playing field.</summary>
public static class EnemyTemplate
{
    [TemplateName]
    public static string Star([CheckedWith("1..4")] int kind) => $"Enemies2/StarEnemy{kind}";

    [TemplateName]
    public static string Shell([CheckedWith("1..7")] int kind) => $"Enemies2/ShellEnemy{kind}";

    [TemplateName]
    public static string Small([CheckedWith("1..5")] int kind) => $"Enemies2/SmallEnemy{kind}";

    /// <summary>The boss of a stage, counted from 1.</summary>
    [TemplateName]
    public static string Boss([CheckedWith("1..5")] int stage) => $"Enemies/AttackBoss_{stage}";
}
