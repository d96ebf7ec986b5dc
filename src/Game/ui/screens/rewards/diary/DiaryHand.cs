/*
 * Gives each diary its ink and paper by id, and builds the path of the drawing on a page. Of falls
 * back to brown ink on plain paper for an id without its own entry, such as 105.
 */
namespace EmberWilds;

/// <summary>How a diary looks: the colour of its writing, and the paper.</summary>
public sealed record DiaryHand(Colour Ink, [PictureName] string Paper)
{
    private const string Lined = "Res_Texture/diary/paper_lined",
        Grid = "Res_Texture/diary/paper_grid",
        Form = "Res_Texture/diary/paper_form",
        Plain = "Res_Texture/diary/paper_plain";

    public static DiaryHand Of(string diary) =>
        diary switch
        {
            "101" => new("34468A", Form),
            "102" => new("5E3A4C", Lined),
            "103" => new("1F5A5C", Grid),
            "104" => new("3A3A4E", Grid),
            "106" => new("6A4426", Lined),
            "107" => new("A8362A", Plain),
            "108" => new("2A2C60", Form),
            "109" => new("C2561C", Lined),
            "111" => new("2668B0", Plain),
            "112" => new("4E4A48", Plain),
            "201" => new("3A4A3A", Plain),
            "205" => new("2C3C5E", Form),
            "207" => new("1C3E60", Form),
            "209" => new("6E3626", Plain),
            "211" => new("4A3A60", Lined),
            "213" => new("A63258", Lined),
            "215" => new("3A5A38", Grid),
            _ => new("4A3226", Plain),
        };

    /// <summary>
    /// Lets the table above write inks as hex text, which is parsed here on the way to the record's
    /// own constructor.
    /// </summary>
    private DiaryHand(string ink, string paper)
        : this(Colour.Parse(ink), paper) { }

    /// <summary>
    /// Diary 101 and page 2 give "Res_Texture/diary/101_2". A page may have no such picture, so
    /// ShowHand looks it up before using it.
    /// </summary>
    [PictureName]
    public static string Drawing(
        [CheckedWith(
            "101,102,103,104,105,106,107,108,109,110,111,112,113,114,201,203,205,207,209,211,213,215"
        )]
            string diary,
        [CheckedWith("1")] int page
    ) => $"Res_Texture/diary/{diary}_{page}";
}
