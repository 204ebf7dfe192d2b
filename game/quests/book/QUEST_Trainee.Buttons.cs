namespace Lumora;

/// <summary>Each collection and each page of the book has operations of its own name.</summary>
public partial class QUEST_Trainee
{
    public void Btn_Quest_0() => Claim(Collection.All[0]);

    public void Btn_Quest_1() => Claim(Collection.All[1]);

    public void Btn_Quest_2() => Claim(Collection.All[2]);

    public void Btn_Quest_3() => Claim(Collection.All[3]);

    public void Btn_Quest_4() => Claim(Collection.All[4]);

    public void Btn_Quest_5() => Claim(Collection.All[5]);

    public void Btn_Quest_6() => Claim(Collection.All[6]);

    public void Btn_Quest_7() => Claim(Collection.All[7]);

    public void Btn_Quest_8() => Claim(Collection.All[8]);

    public void Btn_Quest_9() => Claim(Collection.All[9]);

    public void Btn_Quest_10() => Claim(Collection.All[10]);

    public void Btn_Quest_11() => Claim(Collection.All[11]);

    public void Btn_Quest_12() => Claim(Collection.All[12]);

    public void Btn_Quest_13() => Claim(Collection.All[13]);

    public void Btn_Quest_14() => Claim(Collection.All[14]);

    public void Btn_Quest_15() => Claim(Collection.All[15]);

    public void hair_w_cool() => Turn(ItemBook.WomensHair, Stat.Cool);

    public void hair_w_cute() => Turn(ItemBook.WomensHair, Stat.Cute);

    public void hair_w_pretty() => Turn(ItemBook.WomensHair, Stat.Pretty);

    public void hair_w_sexy() => Turn(ItemBook.WomensHair, Stat.Sexy);

    public void hair_m_cool() => Turn(ItemBook.MensHair, Stat.Cool);

    public void hair_m_cute() => Turn(ItemBook.MensHair, Stat.Cute);

    public void hair_m_pretty() => Turn(ItemBook.MensHair, Stat.Pretty);

    public void hair_m_sexy() => Turn(ItemBook.MensHair, Stat.Sexy);

    public void clo_w_cool() => Turn(ItemBook.WomensClothes, Stat.Cool);

    public void clo_w_cute() => Turn(ItemBook.WomensClothes, Stat.Cute);

    public void clo_w_pretty() => Turn(ItemBook.WomensClothes, Stat.Pretty);

    public void clo_w_sexy() => Turn(ItemBook.WomensClothes, Stat.Sexy);

    public void clo_m_cool() => Turn(ItemBook.MensClothes, Stat.Cool);

    public void clo_m_cute() => Turn(ItemBook.MensClothes, Stat.Cute);

    public void clo_m_pretty() => Turn(ItemBook.MensClothes, Stat.Pretty);

    public void clo_m_sexy() => Turn(ItemBook.MensClothes, Stat.Sexy);
}
