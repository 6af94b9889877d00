const en = {
  emailAlreadyInUse: "It seems that you've already used this email! Try a different one.",
  invalidEmail: 'This e-mail address is invalid. Try a different one!',
  networkRequestFailed: 'You seem to be offline. Check your connection and try again!',
  tooManyRequests: 'You used up your login attempts. Please come back later and try again!',
  tooManyServerRequests:
    'You used up your connection to server attempts. Please come back later and try again!',
  unauthorized: "We couldn't authenticate you. Please try logging in again.",
  unknown: 'Oops, something went wrong! Please try again.',
  userDisabled: 'Sorry, your account has been disabled!',
  userNotFound:
    "We couldn't find a user with this email. You might have forgotten to complete registration. Look for an email at your inbox or contact our support.",
  wrongPassword: "Your password is either invalid or you don't have one yet. Try Forgot password flow.",
};

type ErrorTexts = Record<keyof typeof en, string>;

const de: ErrorTexts = {
  emailAlreadyInUse:
    'Diese E-Mail-Adresse hast du anscheinend schon verwendet! Versuch es mit einer anderen.',
  invalidEmail: 'Diese E-Mail-Adresse ist ungültig. Versuch es mit einer anderen!',
  networkRequestFailed: 'Du bist anscheinend offline. Prüfe deine Verbindung und versuch es noch einmal!',
  tooManyRequests: 'Du hast dich zu oft anzumelden versucht. Bitte versuch es später noch einmal!',
  tooManyServerRequests:
    'Du hast zu oft versucht, den Server zu erreichen. Bitte versuch es später noch einmal!',
  unauthorized: 'Wir konnten dich nicht anmelden. Bitte melde dich noch einmal an.',
  unknown: 'Hoppla, da ist etwas schiefgegangen! Bitte versuch es noch einmal.',
  userDisabled: 'Dein Konto wurde leider deaktiviert!',
  userNotFound:
    'Zu dieser E-Mail-Adresse haben wir niemanden gefunden. Vielleicht hast du deine Registrierung nicht abgeschlossen. Sieh in deinem Posteingang nach einer E-Mail von uns oder wende dich an unseren Support.',
  wrongPassword:
    'Dein Passwort ist falsch, oder du hast noch keines. Setze es über „Passwort vergessen“ neu.',
};

const es: ErrorTexts = {
  emailAlreadyInUse: '¡Parece que ya has usado este correo! Prueba con otro.',
  invalidEmail: 'Esta dirección de correo no es válida. ¡Prueba con otra!',
  networkRequestFailed: 'Parece que no tienes conexión. ¡Compruébala e inténtalo de nuevo!',
  tooManyRequests: 'Has agotado tus intentos de inicio de sesión. ¡Vuelve a intentarlo más tarde!',
  tooManyServerRequests:
    'Has agotado tus intentos de conexión con el servidor. ¡Vuelve a intentarlo más tarde!',
  unauthorized: 'No hemos podido verificar tu identidad. Vuelve a iniciar sesión.',
  unknown: '¡Vaya, algo ha salido mal! Inténtalo de nuevo.',
  userDisabled: '¡Lo sentimos, tu cuenta ha sido desactivada!',
  userNotFound:
    'No hemos encontrado a nadie con este correo. Puede que no hayas completado el registro. Busca un correo nuestro en tu bandeja de entrada o escribe a nuestro equipo de soporte.',
  wrongPassword:
    'Tu contraseña no es correcta o todavía no tienes una. Prueba con «He olvidado mi contraseña».',
};

const fr: ErrorTexts = {
  emailAlreadyInUse: 'On dirait que tu as déjà utilisé cet e-mail ! Essaies-en un autre.',
  invalidEmail: "Cette adresse e-mail n'est pas valide. Essaies-en une autre !",
  networkRequestFailed: 'Tu sembles être hors ligne. Vérifie ta connexion et réessaie !',
  tooManyRequests: 'Tu as épuisé tes tentatives de connexion. Reviens plus tard et réessaie !',
  tooManyServerRequests:
    'Tu as épuisé tes tentatives de connexion au serveur. Reviens plus tard et réessaie !',
  unauthorized: "Nous n'avons pas pu t'identifier. Essaie de te reconnecter.",
  unknown: "Oups, une erreur s'est produite ! Réessaie.",
  userDisabled: 'Désolé, ton compte a été désactivé !',
  userNotFound:
    "Nous n'avons trouvé personne avec cet e-mail. Tu n'as peut-être pas terminé ton inscription. Cherche un e-mail de notre part dans ta boîte de réception ou contacte notre assistance.",
  wrongPassword: "Ton mot de passe est incorrect ou tu n'en as pas encore. Essaie « Mot de passe oublié ».",
};

const it: ErrorTexts = {
  emailAlreadyInUse: "Sembra che tu abbia già usato questa e-mail! Provane un'altra.",
  invalidEmail: 'Questo indirizzo e-mail non è valido. Provane un altro!',
  networkRequestFailed: 'Sembra che tu sia offline. Controlla la connessione e riprova!',
  tooManyRequests: 'Hai esaurito i tentativi di accesso. Torna più tardi e riprova!',
  tooManyServerRequests: 'Hai esaurito i tentativi di connessione al server. Torna più tardi e riprova!',
  unauthorized: 'Non siamo riusciti a verificare la tua identità. Prova ad accedere di nuovo.',
  unknown: 'Ops, qualcosa è andato storto! Riprova.',
  userDisabled: 'Ci dispiace, il tuo account è stato disattivato!',
  userNotFound:
    'Non abbiamo trovato nessuno con questa e-mail. Forse non hai completato la registrazione. Cerca una nostra e-mail nella posta in arrivo o contatta la nostra assistenza.',
  wrongPassword: 'La password non è corretta oppure non ne hai ancora una. Prova con «Password dimenticata».',
};

const ja: ErrorTexts = {
  emailAlreadyInUse: 'このメールアドレスはすでに使用されているようです。別のアドレスをお試しください。',
  invalidEmail: 'このメールアドレスは無効です。別のアドレスをお試しください。',
  networkRequestFailed: 'オフラインのようです。接続を確認して、もう一度お試しください。',
  tooManyRequests: 'ログインの試行回数が上限に達しました。しばらくしてからもう一度お試しください。',
  tooManyServerRequests:
    'サーバーへの接続の試行回数が上限に達しました。しばらくしてからもう一度お試しください。',
  unauthorized: '認証できませんでした。もう一度ログインしてください。',
  unknown: '問題が発生しました。もう一度お試しください。',
  userDisabled: '申し訳ありませんが、お使いのアカウントは無効になっています。',
  userNotFound:
    'このメールアドレスのユーザーが見つかりませんでした。登録が完了していない可能性があります。受信トレイのメールを確認するか、サポートまでお問い合わせください。',
  wrongPassword:
    'パスワードが正しくないか、まだ設定されていません。「パスワードをお忘れの場合」からお試しください。',
};

const ko: ErrorTexts = {
  emailAlreadyInUse: '이미 사용한 이메일인 것 같아요! 다른 이메일로 시도해 보세요.',
  invalidEmail: '올바르지 않은 이메일 주소예요. 다른 주소로 시도해 보세요!',
  networkRequestFailed: '오프라인 상태인 것 같아요. 연결을 확인하고 다시 시도해 주세요!',
  tooManyRequests: '로그인 시도 횟수를 모두 사용했어요. 나중에 다시 시도해 주세요!',
  tooManyServerRequests: '서버 연결 시도 횟수를 모두 사용했어요. 나중에 다시 시도해 주세요!',
  unauthorized: '본인 확인을 할 수 없었어요. 다시 로그인해 주세요.',
  unknown: '문제가 발생했어요! 다시 시도해 주세요.',
  userDisabled: '죄송하지만 계정이 비활성화되었어요!',
  userNotFound:
    '이 이메일을 사용하는 사용자를 찾을 수 없었어요. 가입을 완료하지 않았을 수 있어요. 받은편지함에서 이메일을 확인하거나 고객 지원에 문의해 주세요.',
  wrongPassword: "비밀번호가 올바르지 않거나 아직 설정되지 않았어요. '비밀번호 찾기'를 이용해 보세요.",
};

const nl: ErrorTexts = {
  emailAlreadyInUse: 'Het lijkt erop dat je dit e-mailadres al hebt gebruikt! Probeer een ander.',
  invalidEmail: 'Dit e-mailadres is ongeldig. Probeer een ander!',
  networkRequestFailed: 'Je lijkt offline te zijn. Controleer je verbinding en probeer het opnieuw!',
  tooManyRequests: 'Je hebt te vaak geprobeerd in te loggen. Probeer het later opnieuw!',
  tooManyServerRequests:
    'Je hebt te vaak geprobeerd verbinding te maken met de server. Probeer het later opnieuw!',
  unauthorized: 'We konden je identiteit niet bevestigen. Log opnieuw in.',
  unknown: 'Oeps, er ging iets mis! Probeer het opnieuw.',
  userDisabled: 'Sorry, je account is uitgeschakeld!',
  userNotFound:
    'We konden geen gebruiker met dit e-mailadres vinden. Misschien heb je je registratie niet afgerond. Zoek een e-mail van ons in je inbox of neem contact op met onze klantenservice.',
  wrongPassword: "Je wachtwoord is onjuist of je hebt er nog geen. Probeer het via 'Wachtwoord vergeten'.",
};

const no: ErrorTexts = {
  emailAlreadyInUse: 'Det ser ut til at du allerede har brukt denne e-postadressen! Prøv en annen.',
  invalidEmail: 'Denne e-postadressen er ugyldig. Prøv en annen!',
  networkRequestFailed: 'Det ser ut til at du er frakoblet. Sjekk tilkoblingen og prøv igjen!',
  tooManyRequests: 'Du har brukt opp innloggingsforsøkene dine. Kom tilbake senere og prøv igjen!',
  tooManyServerRequests:
    'Du har brukt opp forsøkene på å koble til serveren. Kom tilbake senere og prøv igjen!',
  unauthorized: 'Vi kunne ikke bekrefte identiteten din. Prøv å logge inn igjen.',
  unknown: 'Ops, noe gikk galt! Prøv igjen.',
  userDisabled: 'Beklager, kontoen din er deaktivert!',
  userNotFound:
    'Vi fant ingen bruker med denne e-postadressen. Kanskje du ikke har fullført registreringen. Se etter en e-post i innboksen din, eller kontakt kundestøtten vår.',
  wrongPassword: 'Passordet ditt er feil, eller du har ikke noe ennå. Prøv «Glemt passord».',
};

const pl: ErrorTexts = {
  emailAlreadyInUse: 'Wygląda na to, że ten adres e-mail jest już w użyciu! Spróbuj podać inny.',
  invalidEmail: 'Ten adres e-mail jest nieprawidłowy. Spróbuj podać inny!',
  networkRequestFailed: 'Wygląda na to, że jesteś offline. Sprawdź połączenie i spróbuj ponownie!',
  tooManyRequests: 'Wykorzystano wszystkie próby logowania. Wróć później i spróbuj ponownie!',
  tooManyServerRequests:
    'Wykorzystano wszystkie próby połączenia z serwerem. Wróć później i spróbuj ponownie!',
  unauthorized: 'Nie udało się potwierdzić Twojej tożsamości. Zaloguj się ponownie.',
  unknown: 'Ojej, coś poszło nie tak! Spróbuj ponownie.',
  userDisabled: 'Przykro nam, Twoje konto zostało wyłączone!',
  userNotFound:
    'Nie znaleźliśmy użytkownika z tym adresem e-mail. Być może rejestracja nie została dokończona. Poszukaj wiadomości od nas w skrzynce odbiorczej lub skontaktuj się z naszym wsparciem.',
  wrongPassword:
    'Twoje hasło jest nieprawidłowe lub nie zostało jeszcze ustawione. Skorzystaj z opcji „Nie pamiętam hasła”.',
};

const pt: ErrorTexts = {
  emailAlreadyInUse: 'Parece que você já usou este e-mail! Tente outro.',
  invalidEmail: 'Este endereço de e-mail é inválido. Tente outro!',
  networkRequestFailed: 'Parece que você está offline. Verifique sua conexão e tente novamente!',
  tooManyRequests: 'Você esgotou suas tentativas de login. Volte mais tarde e tente novamente!',
  tooManyServerRequests:
    'Você esgotou suas tentativas de conexão com o servidor. Volte mais tarde e tente novamente!',
  unauthorized: 'Não conseguimos confirmar sua identidade. Tente entrar novamente.',
  unknown: 'Ops, algo deu errado! Tente novamente.',
  userDisabled: 'Sentimos muito, sua conta foi desativada!',
  userNotFound:
    'Não encontramos ninguém com este e-mail. Talvez você não tenha concluído o cadastro. Procure um e-mail nosso na sua caixa de entrada ou fale com nosso suporte.',
  wrongPassword: 'Sua senha está incorreta ou você ainda não tem uma. Tente "Esqueci minha senha".',
};

const ru: ErrorTexts = {
  emailAlreadyInUse: 'Похоже, этот адрес электронной почты уже используется! Попробуйте другой.',
  invalidEmail: 'Неверный адрес электронной почты. Попробуйте другой!',
  networkRequestFailed: 'Похоже, вы не в сети. Проверьте подключение и попробуйте ещё раз!',
  tooManyRequests: 'Вы исчерпали попытки входа. Вернитесь позже и попробуйте ещё раз!',
  tooManyServerRequests: 'Вы исчерпали попытки подключения к серверу. Вернитесь позже и попробуйте ещё раз!',
  unauthorized: 'Не удалось подтвердить вашу личность. Попробуйте войти ещё раз.',
  unknown: 'Ой, что-то пошло не так! Попробуйте ещё раз.',
  userDisabled: 'К сожалению, ваш аккаунт отключён!',
  userNotFound:
    'Мы не нашли пользователя с этим адресом электронной почты. Возможно, вы не завершили регистрацию. Поищите наше письмо во входящих или обратитесь в службу поддержки.',
  wrongPassword: 'Пароль неверный или ещё не задан. Воспользуйтесь функцией «Забыли пароль?».',
};

const sv: ErrorTexts = {
  emailAlreadyInUse: 'Det verkar som att du redan har använt den här e-postadressen! Prova en annan.',
  invalidEmail: 'Den här e-postadressen är ogiltig. Prova en annan!',
  networkRequestFailed: 'Du verkar vara offline. Kontrollera anslutningen och försök igen!',
  tooManyRequests: 'Du har gjort slut på dina inloggningsförsök. Kom tillbaka senare och försök igen!',
  tooManyServerRequests:
    'Du har gjort slut på dina försök att ansluta till servern. Kom tillbaka senare och försök igen!',
  unauthorized: 'Vi kunde inte bekräfta din identitet. Försök att logga in igen.',
  unknown: 'Hoppsan, något gick fel! Försök igen.',
  userDisabled: 'Tyvärr har ditt konto inaktiverats!',
  userNotFound:
    'Vi hittade ingen användare med den här e-postadressen. Du kanske inte har slutfört registreringen. Leta efter ett mejl från oss i din inkorg eller kontakta vår support.',
  wrongPassword: 'Ditt lösenord är fel, eller så har du inget ännu. Prova ”Glömt lösenord”.',
};

const texts = { en, de, es, fr, it, ja, ko, nl, no, pl, pt, ru, sv };

/** One record for each language code. */
export const errorTexts: Readonly<Record<string, { errors: ErrorTexts }>> = Object.fromEntries(
  Object.entries(texts).map(([language, errors]) => [language, { errors }]),
);
