/*
 * Builds the wardrobe's wing texts: the kind that belongs to a slot, and the values of one wing.
 */
namespace EmberWilds;

public static class WingTexts
{
    /// <param name="slot">Counted from 0.</param>
    public static string Kind(int slot) =>
        slot switch
        {
            0 => "强攻类型翅膀",
            1 => "防御类型翅膀",
            _ => "生命类型翅膀",
        };

    /// <summary>
    /// Attack 120, defence 0 and health 50 give two lines; a wing with no values gives an empty
    /// text.
    /// </summary>
    public static string Values(CollectObj wing)
    {
        (string Name, long Amount)[] values =
        [
            ("攻击:", wing.Attack),
            ("防御:", wing.Defence),
            ("生命:", wing.Health),
        ];
        return string.Join(
            '\n',
            values
                .Where(value => value.Amount != 0)
                .Select(value => $"{LangUtil.getStr(value.Name)} +{value.Amount}")
        );
    }
}
