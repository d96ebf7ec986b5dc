/*
 * Holds the widgets of a lottery window and, through Serve, binds them into a Draw that does the
 * selling.
 */
namespace EmberWilds;

/// <summary>The widgets of a lottery window.</summary>
public sealed class DrawPanel : Component
{
    public SceneObject draw_free_tip,
        draw_one_btn,
        draw_one_btn_alert_point,
        draw_one_quan,
        draw_one_gold,
        draw_ten_btn,
        draw_ten_btn_alert_point,
        draw_ten_quan,
        draw_ten_gold;
    public Label draw_cur_gold_count,
        draw_note,
        draw_free_time,
        draw_one_quan_count,
        draw_one_gold_txt,
        draw_ten_quan_count,
        draw_ten_gold_txt;

    /// <summary>
    /// Each call makes a new Draw. The DrawKey arguments go by position and four of the six are
    /// SceneObjects, so two of them swapped would still compile but switch the wrong widget.
    /// </summary>
    public Draw Serve(Lottery lottery, DrawnCards cards)
    {
        cards.CloseOnBack();
        return new(lottery, cards, draw_free_time)
        {
            One = new(
                draw_one_btn,
                draw_one_btn_alert_point,
                draw_one_quan,
                draw_one_quan_count,
                draw_one_gold,
                draw_one_gold_txt
            ),
            Ten = new(
                draw_ten_btn,
                draw_ten_btn_alert_point,
                draw_ten_quan,
                draw_ten_quan_count,
                draw_ten_gold,
                draw_ten_gold_txt
            ),
            GoldHeld = draw_cur_gold_count,
            FreeTip = draw_free_tip,
            Note = draw_note,
        };
    }
}
